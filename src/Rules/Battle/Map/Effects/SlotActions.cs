namespace ZarnGame;

/// <summary>Steps that several slot effects share.</summary>
internal static class SlotActions
{
    /// <summary>Picks an item by the random value of the player's throw; the default value for an empty list.</summary>
    public static T? PickByThrow<T>(this BattleModel model, IReadOnlyList<T> items) =>
        items.Count == 0 ? default : items.ChooseBy(model.storeRandomValue);

    /// <summary>Puts the player on another slot, facing along the track. That slot does not act.</summary>
    public static TeleportToPosDA Teleport(PlayerBase player, BattleModel model, MapGridSlot target)
    {
        var facing = model.mapData.GetTargetDirection_WithClockwise(target, player.currentClockDirection);
        return new TeleportToPosDA(
            player.playerIndex, target.x, target.y, facing == EDirection.Middle ? player.currentDirection : facing,
            isSkill: false, shouldShowDest: true, specialEffName: "", showSecondEffect: true, changeCharSortingLayer: true);
    }

    /// <summary>The level at which slots give a player of that account level the card.</summary>
    public static int LevelOf(int cardId, PlayerBase player, BattleModel model) =>
        model.GetArenaSlotCardLv(player.info.playerAccountLevel, BaseCardExcelManager.Instance.GetRarityById(cardId));

    public static GainOneCardDA GainCard(PlayerBase player, BattleModel model, int cardId) => new(
        player.playerIndex, cardId, LevelOf(cardId, player, model), ECardGetType.Block,
        targetIndex: -1, canGetMoreCards: true, closeAnimation: false);

    /// <summary>Plays a card for the player, at no cost and out of no pile.</summary>
    public static List<DisplayActionBase> CastCard(PlayerBase player, BattleModel model, int cardId, PlayerBase target)
    {
        var card = model.GetArenaSlotCard(player.info.playerAccountLevel, cardId);
        return card.useThisCard(model, new UsingCardInput
        {
            casterIndex = player.playerIndex,
            cardId = cardId,
            targetPlayerIndex = target.playerIndex,
            targetSlot = target.currentSlot!.GetCoordinate(),
            randomValues = [.. Enumerable.Repeat(model.storeRandomValue, card.getRandomRequireCount())],
            isFromSlot = true,
        });
    }

    public static ModifyManaDA ChangeMana(PlayerBase player, int mana) =>
        new(player.playerIndex, mana, EModifyManaSourceType.StepOnSlot, useSound: true, shouldLog: false, showUI: true);

    /// <summary>Wraps the actions in a scene that lifts the players involved above the board and shows the slot's text.</summary>
    public static List<DisplayActionBase> OnStage(
        MapSlotEffectBase effect, PlayerBase player, List<PlayerBase> others, bool isBoardDark, IEnumerable<DisplayActionBase> scene)
    {
        return [.. Lift(true), .. Backdrop(true), Tip(true), .. scene, .. Backdrop(false), Tip(false), .. Lift(false)];

        IEnumerable<DisplayActionBase> Backdrop(bool isShow) => isBoardDark ? [new ShowOrHideBlackBackDA(isShow)] : [];

        DisplayActionBase Tip(bool isShow) => new ShowOrHideMapSlotTipDA(effect.GetType().Name, isShow);

        IEnumerable<DisplayActionBase> Lift(bool isChangingLayer) => others.Prepend(player).Select(concerned =>
            new GloveSlot_HittedPlayerLayerChangeDA(
                concerned.playerIndex, isChangingLayer, notCurrentPlayerButNeedToChangeMaterial: concerned != player, additionalSortingOrder: 0));
    }
}
