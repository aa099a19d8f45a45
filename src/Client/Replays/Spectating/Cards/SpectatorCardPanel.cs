/*
 * Binds one watched player's cards to the widgets of a panel. SetData has to come first, because
 * Refresh reads the player that it stores; it also sets what Refresh leaves alone, such as the
 * name, its colour and whether there is a skill at all. Refresh then redraws the hand, the next
 * card, the found cards and the skill from the model as it stands at that moment.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>All that a watched player can play: a row of cards, the next card of the deck, found cards and the skill.</summary>
[NeedsRect]
public abstract partial class SpectatorCardPanel : Component
{
    [Part] public SpectatorHandPanel handPanel = null!;
    [Part] public SpectatorCard deckTopCard = null!;
    [Part] public SpectatorSlotDeckPanel slotCardDeckPanel = null!;
    [Part] public BattleActiveSkill skillCard = null!;
    [Part] public Text playerNameText = null!;

    [NotCopied] private ClientBattleControllerBase battle = null!;
    [NotCopied] private PlayerBase player = null!;
    [NotCopied] private Transform flightLayer = null!;
    [NotCopied] private bool isSkillShownReady;

    /// <param name="owner">The player of the runtime model.</param>
    /// <param name="flights">The parent of flying cards.</param>
    public void SetData(ClientBattleControllerBase shown, PlayerBase owner, Transform flights)
    {
        battle = shown;
        player = owner;
        flightLayer = flights;
        playerNameText.Content = Text.Escape(player.info.playerAccountName);
        playerNameText.Color = battle.Get_PlayerColor(player, battle.LooksOwn(player.playerIndex)).Lighter(0.45f);
        skillCard.Object.Active = player.info.canUseActiveSkill;
        skillCard.SetData(player, player.activeSkillCard, EBattleCard1Type.InactiveSkill);
        skillCard.skillNameText!.Object.Active = false;
        // SpectatorPanel keeps its card panels for later battles, so a list that was left open has
        // to be closed here.
        slotCardDeckPanel.HideDeck();
        Refresh();
    }

    public void Refresh()
    {
        handPanel.RefreshHand(player);
        // With an empty deck the card passed on is null.
        deckTopCard.SetData(player, player.cardControl.deck.FirstOrDefault(), EBattleCard1Type.Deck);
        slotCardDeckPanel.RefreshDeckCards(player);
        var skill = player.activeSkillCard;
        // Read once, so that the skill's usable look and its countdown cannot disagree within a
        // refresh.
        isSkillShownReady = skill.IsSkillUsable;
        skillCard.SetUsable(isSkillShownReady);
        skillCard.skillCooldownBlock.FillAmount = BattleActiveSkill.ShareOf(skill);
        skillCard.turnCountdownObj!.Active = !isSkillShownReady;
        skillCard.turnCountdownText.Content = BattleActiveSkill.CountdownOf(skill);
    }
}
