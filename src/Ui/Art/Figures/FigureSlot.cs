using SkiaSharp;

namespace ZarnGame.Ui;

/// <summary>
/// A place for pictures on every figure. It turns about its joint and takes along what hangs on it. Lengths are
/// those of the drawings: y goes down, and a figure is about 300 high.
/// </summary>
/// <param name="On">The slot that it moves with; none for the whole figure.</param>
/// <param name="Joint">Seen from the ground between the feet, the figure at rest.</param>
/// <param name="Order">Slots with a higher one are drawn later.</param>
/// <param name="Origin">Where art data counts from.</param>
/// <param name="Rest">How far the slot is turned at rest, in degrees clockwise.</param>
public sealed record FigureSlot(string Name, string? On, SKPoint Joint, float Order, SKPoint Origin = default, float Rest = 0)
{
    public const string Figure = "figure";
    public const string Torso = "torso";
    public const string Head = "head";
    public const string Hair = "hair";
    public const string LongHair = "hairBehind";
    public const string Face = "face";
    public const string Collar = "collar";
    public const string RightArm = "armRight";
    public const string Prop = "prop";

    /// <summary>The middle of the hand, seen from the shoulder.</summary>
    public const float ArmLength = 50;

    private const float HoldingAngle = -46;

    private static readonly SKPoint Neck = new(0, -136);
    private static readonly SKPoint HeadMiddle = new(0, -196);
    private static readonly SKPoint LeftShoulder = new(-42, -122);
    private static readonly SKPoint RightShoulder = new(42, -122);
    private static readonly SKPoint RightHand = RightShoulder + SKMatrix.CreateRotationDegrees(HoldingAngle).MapPoint(0, ArmLength);

    /// <summary>Slots that others move with stand before them.</summary>
    public static readonly IReadOnlyList<FigureSlot> All =
    [
        new(Figure, null, default, 0),
        new("legRight", Figure, new(18, -54), 5, new(19, 0)),
        new("legLeft", Figure, new(-18, -54), 6, new(-19, 0)),
        new(Torso, Figure, new(0, -50), 10),
        new("behind", Torso, new(0, -130), 1),
        new("over", Torso, new(0, -130), 17),
        new(Collar, Torso, new(0, -130), 16),
        new("armLeft", Torso, LeftShoulder, 14, LeftShoulder, 14),
        new(RightArm, Torso, RightShoulder, 14, RightShoulder, HoldingAngle),
        new(Prop, RightArm, RightHand, 15, RightHand),
        new("armRightFar", RightArm, RightShoulder, 8, RightShoulder, HoldingAngle),
        new("propFar", Prop, RightHand, 9, RightHand),
        new(Head, Torso, Neck, 20, HeadMiddle),
        new(LongHair, Head, Neck, 3, HeadMiddle),
        new(Face, Head, Neck, 21, HeadMiddle),
        new("faceHappy", Head, Neck, 21, HeadMiddle),
        new("faceHurt", Head, Neck, 21, HeadMiddle),
        new("faceAsleep", Head, Neck, 21, HeadMiddle),
        new("faceFaint", Head, Neck, 21, HeadMiddle),
        new(Hair, Head, Neck, 22, HeadMiddle),
    ];

    /// <summary>What is in front when the figure looks at us is behind when it looks away, and the other way round.</summary>
    private static readonly Dictionary<string, string> SeenFromBehind = new()
    {
        ["behind"] = "over",
        [RightArm] = "armRightFar",
        [Prop] = "propFar",
    };

    /// <summary>Faces are not drawn in the back view.</summary>
    public bool IsFace => Name.StartsWith(Face, StringComparison.Ordinal);

    /// <summary>Faces other than the default one are shown only by clips.</summary>
    public bool Hidden => IsFace && Name != Face;

    /// <summary>The joint on a figure with such shoulders.</summary>
    public SKPoint JointAt(float shoulders) => new(Joint.X + Shift(shoulders), Joint.Y);

    /// <summary>Takes art data from the slot's origin to the place on the figure at rest.</summary>
    public SKMatrix PlaceAt(float shoulders) =>
        SKMatrix.CreateTranslation(Origin.X + Shift(shoulders), Origin.Y).PreConcat(SKMatrix.CreateRotationDegrees(Rest));

    /// <summary>Arms and what they hold go out with the shoulders.</summary>
    private float Shift(float shoulders) => On == Figure ? 0 : shoulders * Math.Sign(Joint.X);

    public bool IsOnHead => Name == Head || On == Head;

    public static FigureSlot Find(string name, FigureView view = FigureView.Front)
    {
        if (view == FigureView.Back) name = SeenFromBehind.GetValueOrDefault(name, name);
        return All.FirstOrDefault(slot => slot.Name == name) ?? throw new FormatException($"figures have no \"{name}\"");
    }
}

/// <summary>The side of a figure that we see.</summary>
public enum FigureView
{
    Front,
    Back,
}
