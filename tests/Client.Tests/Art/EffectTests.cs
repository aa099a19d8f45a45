/*
 * Checks that the effects show something and report their moments, and that SourceIndex finds
 * effect names in compiled code. The first test plays each effect in a host without a window and
 * writes down what ObjectEffectWithTrigger calls. The second reads this assembly, where Show and
 * ShowSome exist only to hold calls to be found.
 */
using Engine;

namespace ZarnGame;

public class EffectTests
{
    public static TheoryData<string> Effects => [.. EffectNames.Effects];

    /// <summary>The battle waits for both moments, so an effect that keeps one back stops the game.</summary>
    [Theory]
    [MemberData(nameof(Effects))]
    public void EveryEffectShowsSomethingAndThenStrikesAndEndsOnce(string name)
    {
        using var host = new HeadlessHost(320, 180);
        var effect = StaticDataGetter.Templates.Instantiate(name)!;
        var moments = effect.AddComponent<ObjectEffectWithTrigger>();
        // One list for both moments, so their order and any repetition show.
        List<string> heard = [];
        moments.OnTriggerDelegate = _ => heard.Add("strikes");
        moments.OnFinishDelegate = () => heard.Add("ends");
        var isSeen = false;
        // Both moments must come within these 130 frames.
        for (var frame = 0; frame < 130; frame++)
        {
            host.Step();
            // Gathered over all frames, since particles may be gone again by the last one.
            isSeen |= effect.GetComponentsInChildren<ParticleSystem>().Any(system => system.Particles.Length > 0);
            isSeen |= effect.GetComponentsInChildren<SpriteRenderer>().Count > 0;
        }

        // "Pause" is the one effect that must show nothing.
        Assert.Equal(name != "Pause", isSeen);
        // Without an animator it lasts until it is taken away.
        var lasts = effect.GetComponent<Animator>() == null;
        Assert.Equal(lasts ? ["strikes"] : ["strikes", "ends"], heard);
    }

    [Fact]
    public void NamesOfEffectsAreFoundInCompiledRules()
    {
        // Looks for the parameter by its name, so effectName in Show can't be renamed alone.
        var calls = new SourceIndex(typeof(EffectTests).Assembly).ArgumentsOf("effectName").Select(call => call.Value);

        Assert.Equal(["Given by name", "Given in the middle"], calls.Where(name => name.StartsWith("Given")));
    }

    private static void Show(string effectName, string where = "") => _ = effectName + where;

    private static void ShowSome(int count)
    {
        Show("Given by name");
        // The name sits in one branch of a condition and another argument follows, so the index
        // has to tell which text goes to which parameter.
        Show(effectName: count > 3 ? "Given in the middle" : "", where: "");
        _ = string.Concat("not an effect", count);
    }
}
