using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Lies on the ground under a die, smaller and lighter the higher the die flies.</summary>
public class DieShadow : Component
{
    [Part] public Transform die = null!;

    /// <summary>How large it is under a die that lies.</summary>
    public float size = 2.5f;

    /// <summary>The light comes from the left.</summary>
    public Vector3 offset = new(2.6f, 0, 0.9f);

    /// <summary>At this height nothing is left of it.</summary>
    public float reach = 60;

    [NotCopied] private SpriteRenderer shadow = null!;

    protected override void OnCreated() => shadow = GetComponent<SpriteRenderer>()!;

    protected override void OnLateFrame()
    {
        var place = die.LocalPosition;
        Transform.LocalPosition = place with { Y = 0 } + offset * (1 + place.Y / reach);
        var near = Math.Clamp(1 - place.Y / reach, 0, 1);
        Transform.LocalScale = new(size * (0.6f + 0.4f * near));
        shadow.Color = shadow.Color.WithAlpha((byte)(255 * near * near));
    }
}
