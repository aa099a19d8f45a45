namespace ZarnGame;

/// <summary>A ring of 12 slots with three heroes: the first, who acts, against the other two.</summary>
public abstract class SkillFixture : CardFixture
{
    /// <summary>Gives the first player a ready skill with numbers of the test's own.</summary>
    protected T Skill<T>(DistanceStruct area, params float[] numbers) where T : CharacterActiveSkillCardBase, new()
    {
        var skill = CardOn<T>(area, numbers);
        skill.IsSkillUsable = true;
        Player(0).activeSkillCard = skill;
        return skill;
    }

    protected T Skill<T>(params float[] numbers) where T : CharacterActiveSkillCardBase, new() => Skill<T>(default, numbers);

    /// <summary>Gives a player a passive that his hero may not have.</summary>
    protected T Passive<T>(int index, params float[] numbers) where T : CharacterPassiveBuffBase
    {
        var row = CardOn<EmptyCard>(default, numbers).cardLevelExcel!;
        var passive = (T)CardDataParser.Instance.GetPassiveClassByName(typeof(T).Name, row)!;
        passive.PassCharacterData(Player(index));
        Player(index).buffCarrier.AddPlayerPassiveBuff(passive);
        return passive;
    }

    /// <summary>Whom the actions hit or heal, and by what, before anybody's strength counts.</summary>
    protected static IEnumerable<string> Strikes(List<DisplayActionBase> actions) => actions.OfType<ReceiveDamageDA>()
        .Select(static strike => $"{strike.playerIndex} {strike.damage.damageType} {strike.damage.originValue}");

    protected void Apply(IEnumerable<DisplayActionBase>? actions)
    {
        foreach (var action in actions ?? []) action.ExcuteOutside(Model);
    }
}
