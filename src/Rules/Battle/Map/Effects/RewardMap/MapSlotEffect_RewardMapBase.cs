namespace ZarnGame;

/// <summary>
/// A slot of the small board on which a chest's bonus is played. It shows a reward; the server decides what the
/// player really gets.
/// </summary>
/// <param name="weight">The lower, the rather the slot is advertised before the game.</param>
public abstract class MapSlotEffect_RewardMapBase(
    FinalRewardType rewardType, int quantity, int weight, CardRarityType cardRarityType) : MapSlotEffectBase
{
    public FinalRewardType rewardType = rewardType;
    public CardRarityType cardRarityType = cardRarityType;
    public int quantity = quantity;
    public int weight = weight;

    /// <summary>The text drawn on the slot.</summary>
    public virtual string GetStringInGrid() => quantity.ToString();

    /// <summary>How a stop shows the reward; none shows nothing.</summary>
    protected virtual EWordType? WordType => null;

    public override List<DisplayActionBase>? OnPlayerStayTriggerGrid(PlayerBase player, BattleModel model) =>
        WordType is { } wordType ? [new GetRewardFromRewardMapDA(wordType, quantity)] : null;

    public override bool IsShowLightEffectOnStay(BattleModel model) => false;
}
