namespace ZarnGame;

/// <summary>
/// A place in a list of actions. Hits of one list that have the same caster and source are a single blow, such as the meteors of one card: those whom it
/// kills die together and share a rank, whoever is hit first.
/// </summary>
internal sealed record Blow(List<DisplayActionBase> Actions, int Place)
{
    /// <summary>Whether a blow that has just killed somebody will still hit others.</summary>
    public bool IsGoingOn
    {
        get
        {
            var deadly = HitsIn(Actions.Take(Place + 1)).Where(static hit => hit.isDeath).Select(SourceOf).ToHashSet();
            return deadly.Count > 0 && HitsIn(Actions.Skip(Place + 1)).Any(hit => deadly.Contains(SourceOf(hit)));
        }
    }

    private static (int Caster, EDamageSourceType Source) SourceOf(ReceiveDamageDA hit) => (hit.damage.casterIndex, hit.damage.damageSource);

    private static IEnumerable<ReceiveDamageDA> HitsIn(IEnumerable<DisplayActionBase> actions) => actions.SelectMany(static action =>
        action is ReceiveDamageDA hit
            ? hit.damage.damageType is EDamageType.NormalDamage or EDamageType.ReflectDamage ? [hit] : []
            : HitsIn(action.mSubActions ?? []));
}
