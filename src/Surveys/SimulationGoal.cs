namespace ZarnGame.Surveys;

/// <summary>All that can act in a battle of random play.</summary>
public static class SimulationGoal
{
    /// <summary>Classes that random battles can't reach: they need another kind of battle, or no rule creates them.</summary>
    private static readonly HashSet<string> Elsewhere =
    [
        nameof(DeathGhostBuff), nameof(GodWealthNPC), nameof(TestBuilding), nameof(EmptyCard),
        nameof(AttackandDefenseBuff), nameof(BleedingBuff), nameof(BuildingBase), nameof(CheatDeathBuff), nameof(CorvinBuff),
        nameof(DynamicManaBuff), nameof(DynamicManaLossBuff), nameof(FatigueBombBuff), nameof(FixedManaLossBuff),
        nameof(ShowPlayerStateAttackandDefenseBuff), nameof(SorrelAttackBuff), nameof(UnableToTriggerGridBuff), nameof(UncontrollableBuff),
    ];

    public static List<string> Unseen(BattleTally tally) => [.. All().Distinct().Where(name => !tally.Has(name) && !Elsewhere.Contains(name)).Order()];

    private static IEnumerable<string> All()
    {
        foreach (var card in RandomSetup.PlayableCards()) yield return BaseCardExcelManager.Instance.GetDataByID(card)!.cardFunctionID;
        foreach (var level in RandomSetup.HeroLevels())
        {
            yield return BaseCardExcelManager.Instance.GetDataByID(level.ActiveSkillID)!.cardFunctionID;
            if (level.cardLevel >= GameDefinitions.Instance.CHAR_PASSIVE_ENABLE_LV)
                yield return BaseCardExcelManager.Instance.GetDataByID(level.PassiveSkillID)!.cardFunctionID;
        }
        foreach (var type in typeof(NPCBase).Assembly.GetTypes())
            if (!type.IsAbstract && (type.IsSubclassOf(typeof(NPCBase)) || IsGivenInBattle(type))) yield return type.Name;
        foreach (var board in RandomSetup.Boards())
        {
            var map = RandomSetup.Open(board).mapData!;
            map.init();
            foreach (var slot in map.GetAllSlots())
                if (slot.SlotEffect is { } effect) yield return effect.GetType().Name;
        }
    }

    /// <summary>Whether the buff can be added during a battle, as opposed to by a hero's passive or an event.</summary>
    private static bool IsGivenInBattle(Type type) => type.IsSubclassOf(typeof(AbilityBuffBase))
        && !type.IsSubclassOf(typeof(CharacterPassiveBuffBase)) && !type.IsSubclassOf(typeof(VariableAbilityBuffBase));
}
