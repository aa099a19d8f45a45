/*
 * Checks the geometry of transforms against values worked out by hand: the order and sense of
 * Euler angles, the way back from a rotation to angles, what reparenting keeps, and how anchored
 * rectangles follow their parent. Each test builds a small hierarchy, changes one part and reads
 * the derived world values at once, without stepping a frame. AssertNear allows for rounding.
 */
using System.Numerics;
using Engine;

public class TransformTests : WorldFixture
{
    [Fact]
    public void AxesAndEulerAnglesFollowTheLayersConvention()
    {
        AssertNear(Vector3.UnitY, Vector3.Transform(Vector3.UnitX, Rotations.FromEuler(0, 0, 90)));
        AssertNear(Vector3.UnitX, Vector3.Transform(Vector3.UnitZ, Rotations.FromEuler(0, 90, 0)));
        // About z, then x, then y.
        var all = Vector3.Transform(Vector3.UnitX, Rotations.FromEuler(90, 90, 90));
        // The turn about z takes X to Y, the one about x takes Y to Z, and the one about y takes Z
        // back to X. Another order would end elsewhere.
        AssertNear(Vector3.UnitX, all);
        // The angle returns as 315 and not as -45.
        AssertNear(new Vector3(36, 315, 0), Rotations.ToEuler(Rotations.FromEuler(36, 315, 0)), 0.01f);
    }

    [Fact]
    public void EulerAnglesComeBackFromEveryRotationAndFourZerosMeanNone()
    {
        // With x at 90 or 270 different y and z give the same rotation, so the angles themselves
        // can't be compared, only the rotations they make.
        float[] angles = [0, 45, 89.9f, 90, 135, 180, 270, 300];
        foreach (var x in angles)
        {
            foreach (var y in angles)
            {
                foreach (var z in angles)
                {
                    var rotation = Rotations.FromEuler(x, y, z);
                    var back = Rotations.FromEuler(Rotations.ToEuler(rotation));
                    // A quaternion and its negative are the same rotation, hence the absolute
                    // value.
                    Assert.True(MathF.Abs(Quaternion.Dot(rotation, back)) > 0.99999f, $"{x} {y} {z} became {Rotations.ToEuler(rotation)}");
                }
            }
        }
        var turned = new SceneObject("turned").Transform;
        turned.LocalEulerAngles = new Vector3(0, 90, 0);
        var child = new SceneObject("child", turned).Transform;
        child.Rotation = default;
        // No world rotation cancels the parent's turn, so forward is Z; no local rotation below
        // leaves the parent's 90 degrees about y, which makes it X.
        AssertNear(Vector3.UnitZ, child.Forward);
        child.LocalRotation = default;
        AssertNear(Vector3.UnitX, child.Forward);
    }

    [Fact]
    public void ReparentingKeepsTheWorldPlaceOrTheLocalValues()
    {
        var parent = new SceneObject("parent").Transform;
        parent.Position = new Vector3(10, 0, 0);
        parent.LocalScale = new Vector3(2);
        parent.LocalEulerAngles = new Vector3(0, 0, 90);
        var child = new SceneObject("child").Transform;
        child.Position = new Vector3(1, 2, 3);

        child.SetParent(parent);
        AssertNear(new Vector3(1, 2, 3), child.Position);
        AssertNear(new Vector3(0.5f), child.LocalScale);

        child.SetParent(null);
        child.LocalPosition = new Vector3(1, 0, 0);
        child.SetParent(parent, keepWorldPlace: false);
        // The local (1, 0, 0) is doubled to (2, 0, 0), turned to (0, 2, 0) and moved by the
        // parent's 10 along x.
        AssertNear(new Vector3(10, 2, 0), child.Position);
    }

    [Fact]
    public void RectanglesFollowTheirAnchorsAtOnce()
    {
        var screen = new SceneObject("screen", rect: true).Rect;
        screen.SizeDelta = new Vector2(1000, 500);
        var panel = new SceneObject("panel", screen, rect: true).Rect;
        panel.Fill(10, 20, 30, 40);
        var corner = new SceneObject("corner", panel, rect: true).Rect;
        corner.AnchorMin = corner.AnchorMax = corner.Pivot = Vector2.One;
        corner.SizeDelta = new Vector2(50, 50);

        // The insets are left, top, right and bottom: 1000 - 10 - 30 = 960 and 500 - 20 - 40 =
        // 440.
        Assert.Equal(new Vector2(960, 440), panel.Size);
        // The screen's middle is the origin, so the panel's upper right corner lies at 500 - 30 =
        // 470 and 250 - 20 = 230.
        AssertNear(new Vector3(470, 230, 0), corner.Position);
        screen.SizeDelta = new Vector2(2000, 500);
        Assert.Equal(new Vector2(1960, 440), panel.Size);
        AssertNear(new Vector3(970, 230, 0), corner.Position);

        corner.Size = new Vector2(80, 60);
        corner.Position = new Vector3(0, 0, 0);
        AssertNear(Vector3.Zero, corner.TransformPoint(Vector3.Zero));
        // Both anchors are the same point, so the parent adds nothing and SizeDelta equals Size.
        Assert.Equal(new Vector2(80, 60), corner.SizeDelta);
    }

    private static void AssertNear(Vector3 expected, Vector3 actual, float within = 1e-4f) =>
        Assert.True((expected - actual).Length() <= within, $"expected {expected}, got {actual}");
}
