namespace ZarnGame;

public static class SlotShowExtension
{
    /// <param name="waitsForTrigger">The battle goes on when the effect says so, not at its end.</param>
    public static PerformanceDA ShowEffect(this MapGridSlot slot, string effectName, bool waitsForTrigger = false) =>
        new(effectName, [slot], useFirstOneAsTrigger: waitsForTrigger, waitAnimFinish: true, AddSortingOrder: 0);
}
