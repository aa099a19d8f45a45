namespace Engine;

/// <summary>A component that moves by itself, stepped with the animators.</summary>
internal interface IMoving
{
    /// <summary>It will come to rest by itself.</summary>
    bool IsBusy { get; }

    void Move(float seconds);
}
