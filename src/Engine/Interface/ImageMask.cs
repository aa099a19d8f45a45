namespace Engine;

/// <summary>What lies below it in the hierarchy is seen only where the image of its own object is.</summary>
public sealed class ImageMask : Component
{
    /// <summary>The image itself is drawn too.</summary>
    public bool ShowsImage { get; set; } = true;

    internal Graphic? Shape => Object.GetComponent<Graphic>();
}
