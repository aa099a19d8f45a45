using Engine;

namespace ZarnGame.Ui;

/// <summary>Whoever is frozen looks as if seen through ice: blue, pale and still readable.</summary>
public sealed class FrozenLook() : Look("Frozen")
{
    public static readonly FrozenLook Shared = new();

    private static readonly float[] ThroughIce =
    [
        .34f, .22f, .12f, 0, .03f,
        .18f, .46f, .20f, 0, .15f,
        .20f, .32f, .44f, 0, .28f,
        0, 0, 0, 1, 0,
    ];

    protected override float[] Colors(in LookValues values) => ThroughIce;
}
