/*
 * Checks how animation clips reach values by name and how curve and ease texts are read. A clip
 * holds curves, sprite swaps and events, and a ClipPlayer or an Animator on a scene object plays
 * it while Step moves the world on by frames of 1/60 s unless told otherwise. Names start at the
 * player's object and lead through child objects to a transform value, a component member or a
 * drawing property. The private components at the end are the targets.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

public class ClipTests : WorldFixture
{
    [Fact]
    public void ClipsDriveEveryKindOfValueByName()
    {
        var root = new SceneObject("card", rect: true);
        var face = new SceneObject("face", new SceneObject("container", root.Transform, rect: true).Transform, rect: true);
        var look = face.AddComponent<Look>();
        face.AddComponent<OtherLook>();
        face.Rect.AnchoredPosition = new Vector2(10, 20);
        face.Transform.LocalScale = new Vector3(2, 3, 1);
        var clip = new AnimationClip { Name = "all", Length = 1 };
        void Curve(string of, string keys, bool relative = false) => clip.Curves.Add(new ClipCurve(of, Engine.Curve.Parse(keys), relative));
        // Relative curves build on the value found at the start. A position is added, (10, 20) +
        // (5, 6) = (15, 26), while a scale is multiplied, (2, 3, 1) * 0.5 = (1, 1.5, 0.5).
        Curve("container/face.position", "0:0,0 1:5,6", relative: true);
        Curve("face.scale", "0:1 1:0.5", relative: true);
        Curve("face.rotation", "0:0 1:90");
        // Alpha changes only that channel of Look.Color: half of 255 gives 128 and 10, 20, 30
        // stay. The next two curves reach a private field and an int property, the latter by a
        // name in lower case.
        Curve("face.alpha", "0:1 1:0.5");
        Curve("face.goldRatio", "0:0 1:8");
        Curve("face.step", "0:0 1:7");
        // Look and OtherLook both have a Color, so the component's name in the path picks which
        // one is driven.
        Curve("face.OtherLook.Color", "0:0,0,0,1 1:1,0,0,1");
        // The ease belongs to the key it leads to: with hold the value stays 1 until 0.5 s and
        // then drops to 0, which switches the container off.
        Curve("container.active", "0:1 0.5:0:hold");
        clip.Swaps.Add(new ClipSwap("face.Sprite", [(0, "a"), (0.9f, "b")]));
        var player = root.AddComponent<ClipPlayer>();
        player.Clips.Add(clip);

        player.Play("all");
        // No frame has run yet, so Play itself must apply the pose of time 0.
        Assert.Equal("a", look.Sprite);
        Step(60);
        Assert.False(player.IsPlaying);
        Assert.Equal(new Vector2(15, 26), face.Rect.AnchoredPosition);
        Assert.Equal(new Vector3(1, 1.5f, 0.5f), face.Transform.LocalScale);
        Assert.Equal(90, face.Transform.LocalEulerAngles.Z, 3);
        Assert.Equal(new SKColor(10, 20, 30, 128), look.Color);
        Assert.Equal(8, look.Gold, 3);
        Assert.Equal(7, look.Step);
        Assert.Equal("b", look.Sprite);
        Assert.Equal(SKColors.Red, face.GetComponent<OtherLook>()!.Color);
        Assert.False(face.Parent!.Active);
    }

    [Fact]
    public void PropertiesOfALookAreOverriddenAndGivenBack()
    {
        var thing = new SceneObject("slot");
        var picture = thing.AddComponent<SpriteRenderer>();
        var flash = new AnimationClip { Curves = { new ClipCurve("_FlashAmount", Curve.Parse("0:0 0.1:1")),
            new ClipCurve("_FlashColor", Curve.Parse("0:1,0,0,1")) } };
        var layer = new AnimatorLayer { States = { new AnimatorState { Name = "Rest" }, new AnimatorState { Name = "Flash", Clip = flash } } };
        var animator = (Animator)thing.AddComponent(new Animator { Definition = new AnimatorDefinition { Layers = { layer } } });
        animator.Play("Flash");
        // Ten frames are about 0.167 s, past the last key at 0.1 s, so the amount rests at exactly
        // 1.
        Step(10);
        Assert.True(picture.Overrides!.TryGetFloat("_FlashAmount", out var amount) && amount == 1);
        Assert.True(picture.Overrides.TryGetColor("_FlashColor", out var color) && color == SKColors.Red);
        // Rest has no clip, so entering it must take the overrides away again and not leave the
        // last values behind.
        animator.Play("Rest");
        Step();
        Assert.False(picture.Overrides.TryGetFloat("_FlashAmount", out _) || picture.Overrides.TryGetColor("_FlashColor", out _));

        // With no override left the tween starts at 0, and 3 of its 6 frames make 0.5.
        picture.TweenValue("_FlashAmount", 1, 0.1f).SetEase(Ease.Linear);
        Step(3);
        Assert.True(picture.Overrides.TryGetFloat("_FlashAmount", out amount));
        Assert.Equal(0.5f, amount, 3);

        var image = new SceneObject("bar", rect: true).AddComponent<Image>();
        image.TweenFill(0, 0);
        Step();
        Assert.Equal(0, image.FillAmount);
    }

    [Fact]
    public void AMissingPartIsNamedAndTheRestOfTheClipPlays()
    {
        var root = new SceneObject("card");
        var player = root.AddComponent<ClipPlayer>();
        // A path without an object name, such as "scale", means the player's own object. The curve
        // that finds no target comes first, to show that it does not stop the next one.
        player.Clips.Add(
            new AnimationClip { Name = "go", Curves = { new ClipCurve("nobody.scale", Curve.Constant(2)), new ClipCurve("scale", Curve.Constant(2)) } });
        player.Play("go");
        Assert.Contains("nobody.scale", TakeError());
        Assert.Equal(2, root.Transform.LocalScale.X);
    }

    [Fact]
    public void AClipPlayedBackwardsPassesItsEventsInReverse()
    {
        var probe = Make("player");
        var heard = new Ears();
        probe.Object.AddComponent(heard);
        var player = probe.Object.AddComponent<ClipPlayer>();
        player.Clips.Add(
            new AnimationClip { Name = "go", Length = 0.5f, Events = { new ClipEvent(0.1f, "Hear", "early"), new ClipEvent(0.4f, "Hear", "late") } });
        // A negative speed starts at the end, so the event at 0.4 s is passed before the one at
        // 0.1 s. Three frames of 0.25 s more than cover the 0.5 s.
        player.Play("go", -1);
        Step(3, 0.25);
        Assert.Equal(["late", "early"], heard.Words);
        Assert.False(player.IsPlaying);
    }

    /// <summary>
    /// The number is the eased value at half time, for example 1 - 0.5 * 0.5 = 0.75 for quad-out.
    /// back-out and elastic-out go beyond 1 on their way, so eased values must not be clamped; hold
    /// is still 0 here and jumps to 1 at the end.
    /// </summary>
    [Theory]
    [InlineData("linear", 0.5f)]
    [InlineData("hold", 0f)]
    [InlineData("quad-out", 0.75f)]
    [InlineData("cubic-in", 0.125f)]
    [InlineData("cubic-in-out", 0.5f)]
    [InlineData("back-out", 1.0877f)]
    [InlineData("elastic-out", 1.0156f)]
    [InlineData("bounce-out", 0.7656f)]
    public void EasesHaveTheirNamesAndShapes(string name, float half)
    {
        Assert.True(Eases.TryParse(name, out var ease));
        Assert.Equal(half, ease.At(0.5f), 3);
        Assert.Equal(1, ease.At(1), 5);
        Assert.Equal(0, ease.At(0), 5);
    }

    [Fact]
    public void CurvesReadTheirTextTellTheirLastTimeAndRefuseNonsense()
    {
        var curve = Curve.Parse("0:0,10 0.5:4,20 1:4,0:quad-out");
        Assert.Equal(1, curve.LastTime);
        // 0.25 s is half way between the first two keys, so (0, 10) and (4, 20) give (2, 15). At
        // 0.75 s the last key's quad-out has done 0.75 of the way from 20 to 0, which leaves 5.
        Assert.Equal(new Vector4(2, 15, 0, 0), curve.VectorAt(0.25f));
        Assert.Equal(new Vector4(4, 5, 0, 0), curve.VectorAt(0.75f));
        Assert.Equal(4, curve.At(9));
        // In order: no time, a time that is no number, keys with different numbers of values, an
        // unknown ease, more than four values, and times that run backwards.
        foreach (var bad in (string[])["1", "a:1", "0:1 1:1,2", "0:1:wobbly", "0:1,2,3,4,5", "1:0 0:1"]) Assert.Throws<FormatException>(() => Curve.Parse(bad));
    }

    private sealed class Look : Component
    {
        /// <summary>
        /// The clip writes this private field by its name in a string, so renaming it breaks the
        /// curve without a compile error.
        /// </summary>
        private float goldRatio;

        public SKColor Color { get; set; } = new(10, 20, 30);

        public string? Sprite { get; set; }

        public int Step { get; set; }

        public float Gold => goldRatio;

        public void Spend() => goldRatio--;
    }

    private sealed class OtherLook : Component
    {
        public SKColor Color { get; set; }
    }

    private sealed class Ears : Component
    {
        public List<string> Words { get; } = [];

        /// <summary>
        /// Found by the name given in the ClipEvent, whose text arrives as the argument.
        /// </summary>
        private void Hear(string word) => Words.Add(word);
    }
}
