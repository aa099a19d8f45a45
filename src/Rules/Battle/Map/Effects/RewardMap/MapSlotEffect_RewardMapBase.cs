namespace ZarnGame;

/// <summary>
/// A slot of the reward map, the small board on which a chest's bonus is played. It only shows a reward; the server decides what the player gets.
/// </summary>
/// <param name="weight">Slots with a lower weight are advertised first before the game.</param>
public abstract class MapSlotEffect_RewardMapBase(
    FinalRewardType rewardType, int quantity, int weight, CardRarityType cardRarityType) : MapSlotEffectBase
{
    public FinalRewardType rewardType = rewardType;
    public CardRarityType cardRarityType = cardRarityType;
    public int quantity = quantity;
    public int weight = weight;

    /// <summary>The text drawn on the slot.</summary>
    public virtual string GetStringInGrid() => quantity.ToString();

    /// <summary>How a stop displays the reward; <c>null</c> displays nothing.</summary>
    protected virtual EWordType? WordType => null;

    public override List<DisplayActionBase>? OnPlayerStayTriggerGrid(PlayerBase player, BattleModel model) =>
        WordType is { } wordType ? [new GetRewardFromRewardMapDA(wordType, quantity)] : null;

    public override bool IsShowLightEffectOnStay(BattleModel model) => false;
}
