/*
 * Shows an emoji for the seat that sent it, if a battle runs and the event carries an id. The
 * first own one outside spectating sets a lasting flag; an open input panel restarts its action
 * time whoever sent it.
 */
namespace ZarnGame.Client;

public sealed class PlayerPassEmojiEventHandler : TemplateEventHandler<PlayerPassEmojiEvent>
{
    protected override void Handle(PlayerPassEmojiEvent incomeEvent)
    {
        if (!ConnectionController.IsInBattle || incomeEvent.emoji_index is not { } emojiId) return;
        var displays = DisplayerHandler.Instance;
        var isOwn = incomeEvent.playerIndex == displays.thisClientIndex && ClientBattleControllerBase.Instance is { IsSpectated: false };
        if (isOwn && !Player.HasFlag(PlayerData.BattlePassEmoji)) Player.SetFlag(PlayerData.BattlePassEmoji, "");
        displays.SetEmojiWindow(incomeEvent.playerIndex, emojiId);
        if (Screens.FindLoaded(nameof(BattleInputPanel1)) is BattleInputPanel1 { IsShow: true } panel) panel.ResetActionTime();
    }
}
