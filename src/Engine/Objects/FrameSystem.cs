namespace Engine;

/// <summary>
/// A part of the layer that has work in every frame. The methods stand in the order in which the world calls
/// them; a system made earlier goes first. See <see cref="World.Step"/>.
/// </summary>
public abstract class FrameSystem
{
    protected internal World World { get; internal set; } = null!;

    /// <summary>Pointer events to interface objects, before any per-frame hook.</summary>
    protected internal virtual void SendPointerEvents() { }

    /// <summary>After the routines and posted work.</summary>
    protected internal virtual void StepTweens() { }

    /// <summary>Transitions, curves, clip events and state hooks.</summary>
    protected internal virtual void StepAnimators() { }

    /// <summary>After the late hooks and the frame's destructions: layout groups, fitting, text.</summary>
    protected internal virtual void Arrange() { }

    /// <summary>Cameras draw in order of depth.</summary>
    protected internal virtual void Draw() { }

    /// <summary>The world ends.</summary>
    protected internal virtual void Reset() { }

    /// <summary>Whether something will finish by itself, such as a running tween. Tests wait for it.</summary>
    protected internal virtual bool IsBusy => false;
}
