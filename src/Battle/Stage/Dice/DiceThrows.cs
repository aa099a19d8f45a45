using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>
/// The ways in which a die flies, bounces and comes to rest, as clips of its place and rotation. Each is named after
/// the face that looks up in the end: "Dice_2_0" is the first that ends on the top face. The die stands on a ground at
/// height 0 and comes to rest over the middle.
/// </summary>
public static class DiceThrows
{
    private const int ThrowsPerFace = 4;
    private const int FramesPerSecond = 60;

    /// <summary>Half of the die's side, and the part of it that is round at the edges.</summary>
    private const float Half = 4.8f;
    private const float Radius = 1.6f;

    /// <summary>From the hand to the ground, and how high it is in between.</summary>
    private const float HandHeight = 16;
    private const float Height = 24;

    /// <summary>When it meets the ground, how much of its way lies behind it, and how high it flew there, as a share of the throw.</summary>
    private static readonly (float Time, float Way, float Height)[] Bounces = [(0, 0, 0), (0.34f, 0.56f, 1), (0.6f, 0.84f, 0.4f), (0.74f, 0.94f, 0.12f)];

    /// <summary>It tips over its last edge, rocks once, and lies.</summary>
    private const float TimeOfRest = 0.9f;
    private const float TimeOfEnd = 1;
    private const float Rocking = 0.09f;

    /// <summary>Which of a die's nine turns brings a face (the column) to where the throw's face (the row) is.</summary>
    private static readonly int[,] transformDic =
    {
        { 1, 5, 7, 6, 0, 8 },
        { 0, 1, 2, 3, 4, 5 },
        { 6, 3, 1, 4, 2, 7 },
        { 7, 2, 4, 1, 3, 6 },
        { 5, 4, 3, 2, 1, 0 },
        { 8, 0, 6, 7, 5, 1 },
    };

    private static readonly Lazy<List<AnimationClip>> Made = new(Make);

    public static List<AnimationClip> All => Made.Value;

    /// <summary>Gives the player one of the throws, chosen at random.</summary>
    /// <returns>The face that is up at its end.</returns>
    public static int ChooseFor(ClipPlayer player)
    {
        var throws = StaticDataGetter.GetAllDiceAnimationClip();
        var chosen = throws[(int)player.Object.World.Random.Next(0, throws.Count)];
        player.Clips = [chosen];
        return chosen.Name[chosen.Name.IndexOf('_') + 1] - '0';
    }

    /// <summary>The index of the turn that puts <paramref name="wantedFace"/> on top at the end of a throw.</summary>
    public static int TurnFor(int clipFace, int wantedFace) => transformDic[clipFace - 1, wantedFace - 1];

    private static List<AnimationClip> Make()
    {
        // Always the same ones.
        RandomSource random = new(7);
        return [.. Enum.GetValues<DiceFace>().SelectMany(face => Enumerable.Range(0, ThrowsPerFace).Select(number => MakeClip(face, number, random)))];
    }

    private static AnimationClip MakeClip(DiceFace face, int number, RandomSource random)
    {
        Flight flight = new(face, random);
        List<CurveKey> places = [], turns = [];
        var before = Quaternion.Identity;
        for (var frame = 0; frame <= TimeOfEnd * FramesPerSecond; frame++)
        {
            var time = (float)frame / FramesPerSecond;
            var turn = flight.TurnAt(time);
            // Both signs are the same rotation, but only one is near to the last key.
            if (Quaternion.Dot(turn, before) < 0) turn = -turn;
            before = turn;
            places.Add(new(time, new Vector4(flight.PlaceAt(time), 0)));
            turns.Add(new(time, turn.AsVector4()));
        }
        AnimationClip clip = new() { Name = $"Dice_{(int)face}_{number}", Length = TimeOfEnd };
        clip.Curves.Add(new("position", new Curve(3, [.. places])));
        clip.Curves.Add(new("rotation", new Curve(4, [.. turns])));
        clip.Events.Add(new(Bounces[1].Time, nameof(CreateDiceFromValue_FlipVer.TouchGround)));
        return clip;
    }

    /// <summary>One throw: from which side it comes, and how much it turns on the way.</summary>
    private sealed class Flight
    {
        private readonly Vector3 way;
        private readonly Vector3 axis;
        private readonly Quaternion end;
        private readonly float roll;
        private readonly float spin;

        public Flight(DiceFace face, RandomSource random)
        {
            // From the near right, where the player's hand is.
            var from = (random.Next(-20, 20) + 90) * MathF.PI / 180;
            way = new Vector3(MathF.Sin(from), 0, MathF.Cos(from)) * -random.Next(52, 64);
            axis = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, way));
            roll = MathF.Tau * random.Next(1.9f, 2.4f);
            spin = random.Next(-2.5f, 2.5f);
            var lies = random.Next(-0.3f, 0.3f) + (int)random.Next(0, 4) * MathF.PI / 2;
            end = Quaternion.CreateFromAxisAngle(Vector3.UnitY, lies) * BringUp(face.Axis());
        }

        public Vector3 PlaceAt(float time)
        {
            var place = (WayAt(time) - 1) * way;
            return place with { Y = HeightAt(time) };
        }

        public Quaternion TurnAt(float time)
        {
            var left = 1 - WayAt(time);
            var rolled = time < TimeOfRest ? -left * roll : Rock((time - TimeOfRest) / (TimeOfEnd - TimeOfRest));
            return Quaternion.CreateFromAxisAngle(Vector3.UnitY, spin * left * left) * Quaternion.CreateFromAxisAngle(axis, rolled) * end;
        }

        private static float Rock(float share) => Rocking * MathF.Sin(share * MathF.PI) * (1 - share);

        private static float WayAt(float time)
        {
            if (time >= TimeOfRest) return 1;
            var last = Bounces[^1];
            if (time >= last.Time)
            {
                // Slow on the edge, then faster and faster.
                var share = (time - last.Time) / (TimeOfRest - last.Time);
                return last.Way + (1 - last.Way) * (0.35f * share + 0.65f * share * share);
            }
            var (from, to, part) = ArcAt(time);
            return from.Way + (to.Way - from.Way) * part;
        }

        private float HeightAt(float time)
        {
            var ground = Standing(TurnAt(time));
            if (time >= Bounces[^1].Time) return ground;
            var (from, to, part) = ArcAt(time);
            var start = from.Time == 0 ? HandHeight : Standing(TurnAt(from.Time));
            var arc = start + (Standing(TurnAt(to.Time)) - start) * part + 4 * Height * to.Height * part * (1 - part);
            return MathF.Max(arc, ground);
        }

        private static ((float Time, float Way, float Height) From, (float Time, float Way, float Height) To, float Part) ArcAt(float time)
        {
            var next = 1;
            while (Bounces[next].Time < time) next++;
            var (from, to) = (Bounces[next - 1], Bounces[next]);
            return (from, to, (time - from.Time) / (to.Time - from.Time));
        }

        /// <summary>How high its middle is while its lowest corner touches the ground.</summary>
        private static float Standing(Quaternion turn)
        {
            var up = Vector3.Abs(Vector3.Transform(Vector3.UnitY, Quaternion.Conjugate(turn)));
            return (up.X + up.Y + up.Z) * (Half - Radius) + Radius;
        }

        private static Quaternion BringUp(Vector3 side)
        {
            if (side == -Vector3.UnitY) return Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI);
            var about = Vector3.Cross(side, Vector3.UnitY);
            return about == Vector3.Zero ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(about, MathF.PI / 2);
        }
    }
}
