/*
 * Checks the icons that fly to a counter when something is gained: how many are sent, when they
 * report their arrival, and the times by which callers pace their counters. The flights are made
 * through DisplayerHandler or directly, and IconsOf reads the icons below them.
 */
using System.Numerics;

namespace ZarnGame;

public class FlightTests : StageFixture
{
    /// <summary>
    /// Small gains send one icon, 10 or 12 send two, and 500 mana sends twenty. The start matters
    /// for life: 499 gives one icon from the stage but twenty from the interface.
    /// </summary>
    [Theory]
    [InlineData(EWordType.Mana_Add, 3, true, 1)]
    [InlineData(EWordType.Mana_Add, 12, true, 2)]
    [InlineData(EWordType.Mana_Add, 500, true, 20)]
    [InlineData(EWordType.HP_Add, 499, true, 1)]
    [InlineData(EWordType.HP_Add, 499, false, 20)]
    [InlineData(EWordType.Ingredient, 10, true, 2)]
    [InlineData(EWordType.DiceControl, 9, false, 1)]
    public void AGainSendsIconsByItsAmount(EWordType kind, int amount, bool fromStage, int expected)
    {
        var flight = fromStage
            ? Displays.CreateConvergenceEffectBattleWorldToUI(amount, Vector3.Zero, Vector3.One, kind)
            : Displays.CreateConvergenceEffectBattleUIToUI(amount, Vector3.Zero, Vector3.One, kind);
        Assert.Equal(expected, IconsOf(flight!).Count);
    }

    [Fact]
    public void AFlightTellsTheFirstArrivalEachArrivalAndItsEnd()
    {
        var flight = Displays.CreateConvergenceEffect2(
            4, Vector3.Zero, new Vector3(50, 30, 0), FinalRewardType.Diamond, () => Heard.Add("first"), () => Heard.Add("over"), () => Heard.Add("one"))!;
        var (reach, end) = (flight.GetReachTime(), flight.GetFlyingTime());
        Host.Wait(reach * 0.6);
        Assert.Empty(Heard);

        // Both waits add up to the whole flying time and 0.05 seconds more.
        Host.Wait(end - (reach * 0.6) + 0.05);
        // The first arrival reports itself as one of the four before it reports being the first;
        // the end follows the last.
        Assert.Equal(["one", "first", "one", "one", "one", "over"], Heard);
        Host.Step(3);
        Assert.True(flight == null);
    }

    [Fact]
    public void CallersPaceTheirCountersByAFlightsTimes()
    {
        AddTemplate(nameof(VundoConvergenceEffect), "<Object is=\"VundoConvergenceEffect\"/>");
        var flight = VundoConvergenceEffect.Create(Displays.UI_Parent!, Vector3.Zero, Vector3.One, "Effect/Star", 5)!;

        Assert.Equal(1.72f, flight.GetFlyingTime(), 0.001f);
        Assert.Equal(1.02f, flight.GetReachTime(), 0.001f);
        // The gap for five icons equals the time between first arrival and end, shared among them:
        // (1.72 - 1.02) / 5 = 0.14.
        Assert.Equal(0.14f, flight.GetGapTime(), 0.001f);
        // Every second icon sets off 0.05 seconds late.
        Assert.Equal([0, 0.05f, 0, 0.05f, 0], IconsOf(flight).Select(icon => icon.offsetTime));
        Assert.Equal(0.35f, VundoConvergenceEffect.Create(Displays.UI_Parent!, Vector3.Zero, Vector3.One, "Effect/Star", 1)!.GetGapTime());
    }

    private static List<VundoConvergenceSubEffect> IconsOf(VundoConvergenceEffect flight) =>
        flight.Object.GetComponentsInChildren<VundoConvergenceSubEffect>(includeInactive: true);
}
