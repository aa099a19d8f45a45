/*
 * Tests the screen check on a scene built to be wrong, and the contact sheets on a real feature.
 * FaultyScene holds a sample for each kind of fault, and beside many of them a similar object that
 * is in order. SceneCheck runs the scene through its steps in several languages and window shapes
 * and writes pictures to a temporary folder; the test compares its reports with a full table, so a
 * missing report fails as much as one too many.
 */
using Engine;
using SkiaSharp;
using static Engine.ScreenFaultKind;

namespace ZarnGame;

public sealed class ScreenCheckTests : IDisposable
{
    /// <summary>
    /// Each test gets a folder of its own, because the test class is made anew for each; Dispose
    /// removes it with the pictures.
    /// </summary>
    private readonly string pictures = Directory.CreateTempSubdirectory("screens").FullName;

    public void Dispose() => Directory.Delete(pictures, recursive: true);

    [Fact]
    public void ASceneThatIsWrongInEachWayIsReportedOnceForEachAndItsSoundTwinsAreNot()
    {
        // A fault appears once, with the step, language and shape in which it was found. Most show
        // at once, in English at 21:9. FarRight spans 1050 to 1150 from the centre, which fits
        // into 21:9 but not into 16:9, where half the width is 960. TooWideInChinese and English
        // need the Chinese run.
        var faults = new SceneCheck(() => new FaultyScene(), pictures).Run();

        (string Object, ScreenFaultKind Kind, string Step, string Language, string Shape)[] expected =
        [
            ("", Unpainted, "shrink", "en", "21:9"),
            ("Buried", ControlCovered, "opened", "en", "21:9"),
            ("Clipped", TextCutOff, "opened", "en", "21:9"),
            ("Cut", TextCutOff, "opened", "en", "21:9"),
            ("English", Untranslated, "opened", "zh", "4:3"),
            ("Faded", InvisibleCover, "opened", "en", "21:9"),
            ("FarRight", ControlOutside, "opened", "en", "16:9"),
            ("Glass", InvisibleCover, "opened", "en", "21:9"),
            ("Glyph", MissingGlyph, "opened", "en", "21:9"),
            ("Id", Untranslated, "opened", "en", "21:9"),
            ("Lost", MissingSprite, "opened", "en", "21:9"),
            ("Null", Untranslated, "opened", "en", "21:9"),
            ("Placeholder", Placeholder, "opened", "en", "21:9"),
            ("Shrunk", TextTooSmall, "opened", "en", "21:9"),
            ("Tag", RawTag, "opened", "en", "21:9"),
            ("Toast", Placeholder, "toast", "en", "21:9"),
            ("TooHigh", TextOverflow, "opened", "en", "21:9"),
            ("TooWideInChinese", TextOverflow, "opened", "zh", "4:3"),
            ("White", WhiteSquare, "opened", "en", "21:9"),
        ];
        // The last part of the path is the object's name. Sorting by ordinal value makes the order
        // independent of the machine's culture and equal to the table's.
        var found = faults.Select(fault => (fault.Fault.Path.Split('/')[^1], fault.Fault.Kind, fault.Step, fault.Language, fault.Shape.Name));
        Assert.Equal(expected, found.OrderBy(fault => fault.Item1, StringComparer.Ordinal));
        // A report is of little use without its picture, so the file must really be there.
        Assert.All(faults, fault => Assert.True(File.Exists(fault.Picture)));
        // The kinds are flags, so joining them must give All. A kind added later without a sample
        // here makes this fail.
        Assert.Equal(All, faults.Aggregate(None, (kinds, fault) => kinds | fault.Fault.Kind));
    }

    [Fact]
    public void ContactSheetsHoldEveryStepOfAFeaturesScenes()
    {
        // The steps of the feature's scenes have to fit on one sheet, as exactly one file is
        // expected.
        var file = Assert.Single(new ContactSheets("zh", WindowShape.Usual).Write(SceneCatalog.NamesIn("ui/framework/mask"), pictures, "Mask"));

        using var sheet = SKBitmap.Decode(file);
        // Two places 600 pixels apart must differ, which a blank sheet would not pass.
        Assert.NotEqual(sheet.GetPixel(300, 170), sheet.GetPixel(900, 170));
    }

    private sealed class FaultyScene : Scene
    {
        /// <summary>
        /// Later objects lie over earlier ones, which is how the black image buries its button.
        /// Typed, Translated, Tolerated, Hidden and Blocker are the sound twins: their tags are
        /// meant as text, their words come from the tables, their fault is tolerated, they are
        /// inactive, or they are declared as blocking. An object added here with a fault also needs
        /// a row in the expected table.
        /// </summary>
        private const string Screen = """
            <Object fill="0">
              <Image name="Back" fill="0" color="#334455"/>
              <Text name="Placeholder" at="top left 0 0" size="400 50"/>
              <Text name="Tag" at="top left 0 50" size="400 50" content="&lt;b&gt;1"/>
              <Text name="Typed" at="top left 400 50" size="400 50" content="&lt;b&gt; Cancel" obeysTags="false"/>
              <Text name="English" at="top left 0 100" size="400 50" content="Cancel"/>
              <Text name="Translated" at="top left 400 100" size="400 50" content="@UICommonText/Cancel"/>
              <Text name="Id" at="top left 800 100" size="400 50" content="unlockLevel"/>
              <Text name="Glyph" at="top left 0 150" size="400 50" content="&#x10450;"/>
              <Text name="Cut" at="top left 0 200" size="60 40" content="11 22 33 44 55 66" cuts="true"/>
              <Text name="TooHigh" at="top left 200 200" size="60 40" content="11 22 33 44 55 66"/>
              <Text name="Tolerated" at="top left 300 200" size="60 40" content="11 22 33 44 55 66"/>
              <Object at="top left 1200 200" is="ScreenCheckExemption" exempt="RawTag"><Text size="400 50" content="&lt;b&gt;1"/></Object>
              <Text name="Null" at="top left 1200 100" size="400 50" content="null"/>
              <Text name="TooWideInChinese" at="top left 400 200" size="60 40" wraps="false"/>
              <Text name="Shrunk" at="top left 800 200" size="60 40" content="1234567890123" wraps="false" smallestSize="4"/>
              <Object at="top left 1000 200" size="40 50" is="RectMask"><Text name="Clipped" at="left 0" size="400 50" content="1234567890"/></Object>
              <Text name="Toast" at="top left 1200 0" size="400 50"/>
              <Text name="Hidden" active="false" content="&lt;b&gt;"/>
              <Image name="White" at="left 0" size="50 50"/>
              <Image name="Lost" at="left 100" size="50 50"/>
              <Button name="FarRight" at="center 1100 0" size="100 60"/>
              <Button name="Buried" at="bottom left 0 0" size="100 60"/>
              <Image at="bottom left 0 0" size="120 80" color="#000000"/>
              <Button at="bottom left 200 0" size="100 60"/>
              <Image name="Glass" at="bottom left 200 0" size="120 80" color="#00000000"/>
              <Button at="bottom left 400 0" size="100 60"/>
              <Image name="Blocker" at="bottom left 400 0" size="120 80" color="#00000000" blocks="true"/>
              <Button at="bottom left 600 0" size="100 60"/>
              <Object at="bottom left 600 0" size="120 80" is="CanvasGroup" alpha="0"><Image name="Faded" fill="0" is="Toggle"/></Object>
            </Object>
            """;

        protected override void Build()
        {
            // The template must be known under its name before it can be instantiated, and the
            // objects must exist before Find is used.
            StaticDataGetter.Templates.AddText("Faulty", Screen);
            StaticDataGetter.Templates.Instantiate("Faulty", Canvas.Transform);
            Find<Text>("Placeholder").Content = "{p1}";
            // Six Chinese characters don't fit into a width of 60 without wrapping, while a single
            // digit does. The fault thus exists in one language alone.
            Find<Text>("TooWideInChinese").Content = Localizer.LanguageName == "zh" ? "取消取消取消" : "1";
            // The picture itself is drawn and valid; it is the path, at which no sprite lies, that
            // has to be reported.
            Find<Image>("Lost").Sprite = new Sprite(new Texture(PictureFile.Draw(4, 4, canvas => canvas.Clear(SKColors.Magenta)), "Sprite/Nowhere"));
            // The Tolerated text overflows just as TooHigh does, and this call is what keeps it
            // out of the reports.
            Tolerate(TextOverflow, "Tolerated");
            Step("toast", () => Find<Text>("Toast").StartRoutine(ShowBriefly(Find<Text>("Toast"))));
            // Back fills its parent, so a size of -400 makes it that much narrower and leaves a
            // strip without paint. This comes last because it spoils the background for the steps
            // after it.
            Step("shrink", () => Find<Image>("Back").Rect.SizeDelta = new(-400, 0));
        }

        /// <summary>
        /// The placeholder stands for 45 frames and is then cleared. It is found only if the screen
        /// is checked while the step is under way, not just once everything rests.
        /// </summary>
        private static IEnumerator<object?> ShowBriefly(Text toast)
        {
            toast.Content = "{0}";
            for (var frame = 0; frame < 45; frame++) yield return null;
            toast.Content = "";
        }

        /// <summary>
        /// A wrong name or a missing component fails in the test, at the latest when the result is
        /// used.
        /// </summary>
        private static T Find<T>(string name) where T : Component => World.Current.FindObject(name)!.GetComponent<T>()!;
    }
}
