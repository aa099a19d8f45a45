/*
 * Binds a card of the battle to its widget. SetData stores the card, sets whether it catches the
 * pointer and has _generalCard draw the face. OnCreated and OnDestroyed have to stay a pair,
 * because Register hooks the card to a cut that the whole hand shares and that would go on calling
 * a destroyed card.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>A card of the hand: it takes its place in the fan, greys out when mana lacks, and pulses when it is worth playing.</summary>
public partial class NextGenerationBattleCard : MovingBattleCard
{
    /// <summary>Draws the card's face.</summary>
    [Part] public CardInfoDisplay _generalCard = null!;
    public SceneObject? forceCardHintObj;

    /// <summary>
    /// Without a card the pattern fails too, which gives NormalCard.
    /// </summary>
    public override ECardFromType eCardFromType => card is { isFromDeck: false } ? ECardFromType.SlotDeckCard : ECardFromType.NormalCard;

    /// <summary>
    /// Doesn't wait for the face, which may still be loading on return. useSecretCardBack has no
    /// effect here.
    /// </summary>
    public override void SetData(PlayerBase? player, AbstractZarnCardBase? card, EBattleCard1Type runtimeType, bool useSecretCardBack = false) =>
        SetAsNormalCard(player, card, runtimeType).Forget();

    public override void SetCardNowOperateType(EOperateType type)
    {
        base.SetCardNowOperateType(type);
        if (type is EOperateType.Hide or EOperateType.UsedNotVerify && container is { Active: true }) HideCard();
    }

    /// <summary>The card is one of those that a lesson allows.</summary>
    public void SetForceCardHint(bool isForced) => CardLooks.Show(forceCardHintObj, isForced);

    protected override void OnCreated()
    {
        base.OnCreated();
        // Collects the parts only if none were set by hand. The mana text is left out because
        // ShowMana gives it its own colour.
        if (_graphics.Count == 0)
            _graphics = _generalCard.Object.GetComponentsInChildren<Graphic>(includeInactive: true).FindAll(part => part != _cardManaText);
        Register();
    }

    protected override void OnDestroyed() => Unregister();

    private async Task SetAsNormalCard(PlayerBase? player, AbstractZarnCardBase? card, EBattleCard1Type runtimeType)
    {
        base.SetData(player, card, runtimeType);
        if (card is null || player is null)
        {
            // An empty place lets the pointer through and leaves the face undrawn.
            SetRaycastTarget(false);
            return;
        }
        if (controlIndexText != null) controlIndexText.Content = $"{card.controlIndex}";
        SetRaycastTarget(true);
        Trigger_Using(false);
        await _generalCard.SetUpDisplay(InfoOf(card, player));
    }

    /// <summary>
    /// Falls back step by step: without a level row, a base row with id 20 gives CardId 20 and
    /// CardLevel -1.
    /// </summary>
    public static CardInfoBattle InfoOf(AbstractZarnCardBase card, PlayerBase player) => new()
    {
        CardId = card.cardLevelExcel?.cardID ?? card.cardBaseExcel?.id ?? -1,
        CardLevel = card.cardLevelExcel?.cardLevel ?? -1,
        Card = card,
        Player = player,
    };
}
