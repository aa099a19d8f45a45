using Engine;

namespace ZarnGame.Client;

/// <summary>A small explanation that lies on its screen until the next press anywhere.</summary>
[NeedsRect]
public abstract class GuildEvent_Bubble : Component
{
    protected override void OnFrame()
    {
        if (Object.World.Input.PointerDown) Object.Active = false;
    }

    protected override void OnDisabled() => Object.Active = false;
}
