/*
 * Checks the die in play: that the rolled value ends on top, that the recorded throws stay above
 * the ground, and that the camera and the places of several dice fit. Make gives each test a fresh
 * DefaultDice, and ValueOnTop reads the result from the child's turn in the world, not from what
 * the die was told to show.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

public sealed class DiceTests : IDisposable
{
    private readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Goes through each pair of faces. A product of 1 means that the wanted face, after the
    /// child's turn, points exactly where the clip's face does, so the clip that ends on that face
    /// shows the wanted one.
    /// </summary>
    [Fact]
    public void EveryTurnBringsTheWantedFaceToWhereTheThrowsFaceIs()
    {
        var script = Make().realDiceScript;
        foreach (var (clipFace, wanted) in Enum.GetValues<DiceFace>().SelectMany(one => Enum.GetValues<DiceFace>().Select(other => (one, other))))
        {
            script.SetRotation((int)clipFace, wanted);
            Assert.Equal(1, Vector3.Dot(Vector3.Transform(wanted.Axis(), script.childTr.LocalRotation), clipFace.Axis()), 4);
        }
    }

    [Fact]
    public void ADieLiesFlatOnItsValueWhenItsTimeIsOver()
    {
        // 60 throws give each value ten times. A die told to take 0.5 seconds still rolls at 0.45
        // and has stopped by 0.55.
        for (var throws = 0; throws < 60; throws++)
        {
            var value = throws % 6 + 1;
            var die = Make();
            die.Init(value, 0.5f, new());
            host.Wait(0.45);
            Assert.True(die.IsRolling);
            host.Wait(0.1);
            Assert.False(die.IsRolling);
            Assert.Equal(value, ValueOnTop(die.realDiceScript));
            EngineObject.Destroy(die.Object);
        }
    }

    [Fact]
    public void NoThrowSinksIntoTheGround()
    {
        foreach (var clip in StaticDataGetter.GetAllDiceAnimationClip())
        {
            foreach (var (place, turn) in clip.Curves[0].Curve.Keys.Zip(clip.Curves[1].Curve.Keys))
            {
                // The conjugate brings the world's up into the die's own frame. The sum of its
                // absolute parts then finds the corner that reaches lowest, whichever it is: 3.1 +
                // 1.6 = 4.7 when the die lies flat, about 6.97 when it stands on a corner. The
                // check allows 0.2 less.
                var up = Vector3.Abs(Vector3.Transform(Vector3.UnitY, Quaternion.Conjugate(turn.Value.AsQuaternion())));
                var roundedCorner = (up.X + up.Y + up.Z) * 3.1f + 1.6f;
                Assert.True(place.Value.Y > roundedCorner - 0.2f, $"{clip.Name} at {place.Time}");
            }
        }
    }

    [Fact]
    public void NarrowScreensSeeTheWholeThrow()
    {
        Assert.Equal(1, Make().SetCameraFOV());
        host.World.Screen.Set(1440, 1080);
        var die = Make();
        // 39.3 degrees at 4:3 see as wide as 30 degrees at 16:9, since tan(15°) · (16/9) / (4/3)
        // is about 0.357, the tangent of half of 39.3. The returned factor is the ratio of the two
        // angles, about 0.763.
        Assert.Equal(30 / 39.3f, die.SetCameraFOV(), 3);
        Assert.Equal(39.3f, die.cameraForDice.FieldOfView, 1);
    }

    [Fact]
    public void FurtherDiceLieBesideTheFirst()
    {
        var places = Enumerable.Range(0, 4).Select(index =>
        {
            var die = Make();
            die.MoveDice(index, 4);
            return die.Transform.Position;
        }).ToList();
        var sample = Make();
        // Indexes 1 and 2 go to the two ends of the range; index 3 comes back to the middle, like
        // index 0.
        Assert.Equal([Vector3.Zero, sample.rangeMax, sample.rangeMin, Vector3.Zero], places);
    }

    private static DiceInGame Make() => SceneObject.Instantiate(StaticDataGetter.LoadDicePrefab("DefaultDice")).GetComponent<DiceInGame>()!;

    private static int ValueOnTop(CreateDiceFromValue_FlipVer die)
    {
        (Vector3 Axis, int Value)[] faces =
        [
            (Vector3.UnitX, die.FrontFaceValue), (-Vector3.UnitX, die.BackFaceValue), (Vector3.UnitY, die.TopFaceValue),
            (-Vector3.UnitY, die.BottomFaceValue), (Vector3.UnitZ, die.RightFaceValue), (-Vector3.UnitZ, die.LeftFaceValue),
        ];
        // Single makes a tilted die fail too: above 0.999 the axis is within about 2.6 degrees of
        // straight up.
        return faces.Single(face => Vector3.Transform(face.Axis, die.childTr.Rotation).Y > 0.999f).Value;
    }
}
