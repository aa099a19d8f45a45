/*
 * Plays the loss of a turn through by hand, once with sleep and once with ice as the captor. The
 * captor holds the victim, EndTurn closes the lost turn, and during the next one neither card may
 * hold him. After a second EndTurn the same captor works again, so the protection lasts for one
 * turn only.
 */
namespace ZarnGame;

/// <summary>Whoever lost a turn to sleep or ice has the next one.</summary>
public class LostTurnTests : CardFixture
{
    private const int Victim = 1;

    private static readonly SleepWalkCard Sleep = Card<SleepWalkCard>(1);
    private static readonly FreezeTargetCard Ice = Card<FreezeTargetCard>(1, 10);

    public static TheoryData<string, AbstractZarnCardBase> Captors => new() { { "sleep", Sleep }, { "ice", Ice } };

    [Theory, MemberData(nameof(Captors))]
    public void NeitherSleepNorIceTakesTheTurnAfterALostOne(string name, AbstractZarnCardBase captor)
    {
        Use(captor, Victim);
        Assert.True(IsHeld, name);
        EndTurn();

        var life = Life(Victim);
        Assert.False(Sleep.IsEffectiveAt(Model, new() { targetPlayerIndex = Victim }));
        // Ice still costs the victim its 10 life; only the hold and its entry in the dice queue
        // are left out.
        Use(Ice, Victim);
        Assert.False(IsHeld);
        Assert.Empty(Player(Victim).diceBuffQueue);
        Assert.Equal(life - 10, Life(Victim));
        EndTurn();

        Assert.True(Sleep.IsEffectiveAt(Model, new() { targetPlayerIndex = Victim }));
        Use(captor, Victim);
        Assert.True(IsHeld);
    }

    private bool IsHeld => Buffs(Victim).Any(static buff => buff is SleepWalkBuff or FreezeBuff);

    private void EndTurn()
    {
        // OnTurnEnd may give null, which counts as no actions.
        foreach (var action in Player(Victim).buffCarrier.OnTurnEnd(Model) ?? []) action.ExcuteOutside(Model);
        Player(Victim).diceBuffQueue.Clear();
    }
}
