using Engine;

namespace ZarnGame.Battle;

/// <summary>What is seen behind a battle's island.</summary>
public class BattlePrefab_Background : Component
{
    [Part] public Camera camera = null!;
    [Part] public SpriteRenderer sprite = null!;

    /// <summary>Zooms in until the sky covers a window of any shape.</summary>
    protected override void OnLateFrame()
    {
        if (sprite.Sprite is { } sky) camera.OrthographicSize = Math.Min(sky.Size.Y, sky.Size.X / camera.Aspect) / 2;
    }
}
