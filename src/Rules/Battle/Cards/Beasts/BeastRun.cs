namespace ZarnGame;

/// <summary>A summoned beast that runs along slots and attacks the players it meets.</summary>
internal static class BeastRun
{
    /// <param name="index">Tells beasts of one animation apart.</param>
    /// <param name="damage">One record for each victim, or the same for all.</param>
    public static List<DisplayActionBase> Along(
        List<MapGridSlot> path, string animationName, int index, PlayerBase caster, BattleModel model, Func<DamageData> damage)
    {
        var actions = new List<DisplayActionBase>();
        for (var i = 1; i < path.Count; i++)
        {
            var (from, to) = (path[i - 1], path[i]);
            actions.Add(new AnimationMoveOneStepDA(animationName, from.x, from.y, to.x, to.y, playerIndex: -1, index));
            var victims = to.GetPlayersOnSlot(model).Where(player => player.IsHitBy(caster));
            actions.AddRange(Claw(to, victims, "ClawBoom", damage));
        }
        actions.Add(path[^1].ShowEffect("Teleport"));
        actions.Add(new WalkingAnimationRemoveDA(animationName, index));
        return actions;
    }

    public static IEnumerable<DisplayActionBase> Claw(MapGridSlot slot, IEnumerable<PlayerBase> victims, string effectName, Func<DamageData> damage)
    {
        foreach (var victim in victims)
        {
            yield return slot.ShowEffect(effectName);
            yield return new ReceiveDamageDA(victim.playerIndex, damage());
        }
    }
}
