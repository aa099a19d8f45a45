/*
 * Fills a row with a bonus's description, picture and remaining time. SetData keeps the bonus, and
 * each frame recomputes the time left from its end time, so no countdown is stored that could
 * drift.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>A row of the list of timed reward bonuses. It disappears when the bonus ends.</summary>
[NeedsRect]
public class PlayerSingleBuffInfoPanel : Component
{
    private const float RoomForTime = 40;

    [Part] public Text descText = null!;
    [Part] public Text remainTimeTxt = null!;
    [Part] public Image buffImage = null!;
    [NotCopied] private PlayerBuffDBEntity? playerBuff;

    public void SetData(PlayerBuffDBEntity buff)
    {
        playerBuff = buff;
        descText.Content = buff.excel?.BuffInfo ?? "";
        buffImage.Sprite = StaticDataGetter.FindAsset<Sprite>("Sprite/PlayerBuff/", buff.excel?.buffImageName ?? "");
        // Without a sprite the picture's object is switched off instead of showing an empty image.
        buffImage.Object.Active = buffImage.Sprite is not null;
        ShowTimeLeft(buff);
    }

    protected override void OnFrame()
    {
        if (playerBuff is { } buff) ShowTimeLeft(buff);
    }

    /// <summary>
    /// The height follows the description's preferred height, so a longer text makes a taller row.
    /// </summary>
    protected override void OnLateFrame() => Object.Rect.Height = descText.PreferredHeight + RoomForTime;

    private void ShowTimeLeft(PlayerBuffDBEntity buff)
    {
        var left = buff.EndTime - TimeControl.GetNowTime();
        // The sign of the time left decides both ways: SetData with a running bonus also brings
        // back a row that had been switched off.
        Object.Active = left > TimeSpan.Zero;
        if (!Object.Active) return;
        remainTimeTxt.Content = string.Format(Localizer.GetLocalization("UIBackPack", "BackPackCurrentBuffRemainTime"),
            TimeControl.GetTimeFormatShort(left, showZero: true));
    }
}
