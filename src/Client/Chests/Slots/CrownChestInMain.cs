/*
 * Refresh draws the icons and picks one running chest, whose countdown OnFrame then keeps up to
 * date until it ends.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A compact summary of the chest slots: an icon for each, and the last running countdown. The lobby doesn't use it.</summary>
[NeedsRect]
public class CrownChestInMain : Component
{
    [Part] public List<Image> icons = [];
    [Part] public SceneObject YellowImage = null!;
    [Part] public SceneObject RedDotImage = null!;
    [Part] public Text countDownText = null!;
    [NotCopied] private ChestDBEntity? countDownChest;

    public void Refresh()
    {
        var chests = Player.GetSlotChests();
        for (var i = 0; i < icons.Count; i++)
        {
            icons[i].Enabled = i < chests.Count;
            if (icons[i].Enabled)
                icons[i].Sprite = StaticDataGetter.LoadMainChestIconSprite(
                    chests[i].IsChestCountComplete ? "IconWhiteChest" : chests[i].IsCountingDown ? "IconWhiteClock" : "IconWhiteLock");
        }
        // Queued chests report IsCountingDown too, so the last match may be one that still waits.
        countDownChest = chests.FindLast(static chest => chest.IsCountingDown);
        YellowImage.Active = chests.Exists(static chest => chest.IsChestCountComplete);
        // Lit when a chest is ready, or when chests lie there and none runs: two idle chests light
        // it, one idle beside one counting doesn't.
        RedDotImage.Active = YellowImage.Active || (countDownChest is null && chests.Count > 0);
        countDownText.Object.Active = countDownChest is not null;
    }

    protected override void OnFrame()
    {
        if (countDownChest is null) return;
        // Refresh then moves on to another running chest or hides the label.
        if (!countDownChest.IsCountingDown) Refresh();
        else countDownText.Content = TimeControl.GetTimeFormatShort(countDownChest.RemainingTime, true);
    }
}
