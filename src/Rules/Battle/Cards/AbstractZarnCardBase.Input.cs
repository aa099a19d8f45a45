namespace ZarnGame;

using static EBattleBState;
using static EBattleTargetType;

// Queries that the input screens use.
public abstract partial class AbstractZarnCardBase
{
    /// <summary>The steps in which a player casts it, under the control scheme in use.</summary>
    public virtual List<EBattleBState> GetKestrandeCastChain() =>
        (BattleController.battleControlMethodType, BattleController.simplifiedMode) switch
        {
            (EBattleControlMethodType.Kestrande, _) => StepByStepChain(),
            (EBattleControlMethodType.Pellow, EBattelControlSimplifiedMode.TotalSimplified) => [OnlyStep()],
            (EBattleControlMethodType.Pellow, EBattelControlSimplifiedMode.LittleSimplified) => ShortChain(),
            (EBattleControlMethodType.Pellow, EBattelControlSimplifiedMode.Normal) => NormalChain(),
            _ => [],
        };

    /// <summary>Aims at a player who has to be chosen.</summary>
    private bool ChoosesPlayer => GetTargetType() is AnyPlayer or EnemyPlayer or AllyPlayer
        or NonFreezedAnyPlayer or NonFreezedEnemyPlayer or NonFreezeAllyPlayer or NonFreezeSelf;

    private bool HasArea => GetArea().rule != EDistanceRule.NoDistance;

    /// <summary>The slots that light up as hit while the card is aimed so.</summary>
    public virtual List<MapGridSlot> GetMarkedSlots(BattleModel model, UsingCardInput input)
    {
        var (map, target) = (model.mapData, input.targetSlot);
        return MapDistanceComputer.GetAllowPosition(map, target, model.players[input.casterIndex].WayOnFrom(target, map), GetArea());
    }

    private EBattleBState OnlyStep()
    {
        if (ChoosesPlayer) return ChooseCharacterOverHead;
        return GetTargetType() == Self ? CardArea : CardDistance;
    }

    private List<EBattleBState> NormalChain()
    {
        if (!ChoosesPlayer && GetTargetType() != Self) return [CardDistance, CardArea];
        return HasArea ? [ChooseCharacterOverHead, CardArea] : [ChooseCharacterOverHead];
    }

    private List<EBattleBState> ShortChain() => GetTargetType() == Self ? [HasArea ? CardArea : ChooseCharacterOverHead] : NormalChain();

    private List<EBattleBState> StepByStepChain()
    {
        var chain = new List<EBattleBState>();
        var distance = GetDistance();
        var isPlaced = distance.rule != EDistanceRule.NoDistance && (distance.rule != 0 || distance.range != 0);
        if (isPlaced && GetArea().rule != EDistanceRule.FullMap && GetTargetType() != Self) chain.Add(CardDistance);
        chain.Add(CardArea);
        if (GetTargetType() == AnyPlayer) chain.Add(ChooseCharacter);
        return chain;
    }

    /// <summary>Whether playing it now would have an effect.</summary>
    public virtual bool IsEffective(BattleModel model, PlayerBase caster) => true;

    /// <summary>The actions of a preview.</summary>
    /// <param name="changeEvent">The preview's own event, which actions may send on.</param>
    public virtual List<DisplayActionBase> CreateSimulations(BattleController controller, UsingCardInput input, object? changeEvent) => [];
}
