/*
 * Each showing fills the list from the loadout, and a click on an emoji comes back to
 * OnClick_Send, which closes the bar, sends and sets readyAt. Until that time the views are shown
 * as cooling down; OnFrameWhileShown notices when it has passed and wakes them. Muting is a
 * separate setting, saved locally and sent to the server.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Offers the player's loadout during a battle. Sending closes it.</summary>
public class BattleEmojiPanel : UIBarBase
{
    [Part] private SingleEmojiObject template = null!;
    [Part] private SceneObject img_mute = null!;
    [Part] private Text muteSettingTxt = null!;

    [NotCopied] public readonly List<SingleEmojiObject> objEmojis = [];
    [NotCopied] private BattleInputExecutorBase? inputExecutor;

    /// <summary>In real time, as the server counts it; so the cooldown also runs while the bar is hidden.</summary>
    [NotCopied] private double readyAt;
    /// <summary>
    /// What the views were last told, so that a frame refreshes them only when the cooldown has
    /// just ended.
    /// </summary>
    [NotCopied] private bool isCooldown;

    public override bool isImportantDurringBattle => true;

    private static ClientLocalData Settings => ClientDataController.Instance.clientLocalData;

    public void InsertInputExceutor(BattleInputExecutorBase executor) => inputExecutor = executor;

    /// <summary>
    /// The button hands over the executor after ShowBar, so nothing here may rely on it.
    /// </summary>
    public override void OnShow() => Initial();

    public void Initial()
    {
        var loadout = ClientDataController.Instance.fromServerData.playerData.GetEmojiLoadout();
        objEmojis.Fill(template, loadout, (view, id) => view.InitialAtBattleSelect(id, OnClick_Send));
        SetMuteIcon();
        // Comes after the filling, because the new views must also learn of a cooldown still
        // running.
        Refresh_Btn();
    }

    public void OnClick_Send(string emojiId)
    {
        // Closes before the checks, so an empty id closes the bar too, but sends nothing and
        // starts no cooldown.
        OnClick_Close();
        if (emojiId == "" || inputExecutor is null) return;
        if (inputExecutor.controller is ClientBattleControllerBase battle) battle.SendEmoji(inputExecutor.ownPlayer.playerIndex, emojiId);
        // With a cooldown of 5, an emoji sent at 100 frees the buttons at 105.
        readyAt = Clock.RealTime + GameDefinitions.Instance.SEND_EMOJI_COOLDOWN;
        Refresh_Btn();
    }

    public void OnClick_Close() => OverlapUIManager.Instance.HideBar<BattleEmojiPanel>();

    public void OnClick_Mute()
    {
        Settings.useEmojiMute = !Settings.useEmojiMute;
        SetMuteIcon();
        Settings.SetToPlayerPref();
        ClientDataController.Instance.UpdatePlayerSettingToServer();
        // The button reads the setting only when refreshed; if its panel isn't loaded there is
        // nothing to update.
        if (OverlapUIManager.Instance.FindLoaded(nameof(BattleInputPanel1)) is BattleInputPanel1 panel) panel.Btn_emoji.Refresh();
    }

    protected override void OnFrameWhileShown()
    {
        if (isCooldown && Clock.RealTime >= readyAt) Refresh_Btn();
        if (Object.World.Input.TakeDown(Key.Escape)) OnClick_Close();
    }

    private void SetMuteIcon()
    {
        img_mute.Active = Settings.useEmojiMute;
        muteSettingTxt.Content = Localizer.GetLocalization("UIEmoji", Settings.useEmojiMute ? "Muted" : "MuteStatusDesc");
    }

    private void Refresh_Btn()
    {
        // At exactly readyAt the cooldown is over, which matches the test in OnFrameWhileShown; so
        // one refresh there is enough.
        isCooldown = Clock.RealTime < readyAt;
        foreach (var view in objEmojis) view.RefreshCoolDown(!isCooldown);
    }
}
