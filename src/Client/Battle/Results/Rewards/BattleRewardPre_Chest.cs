/*
 * Shows one chest reward with its own closed picture, or a general chest icon if it has no table
 * row; a click explains chests.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A chest won in a battle; grey if the player has no room for it.</summary>
public class BattleRewardPre_Chest : BattleRewardItem, IClickHandler
{
    [Part] public Image chestIcon = null!;
    [Part] public Text chestNameText = null!;
    [Part] public SceneObject fullText = null!;

    public void SetData(ChestDBEntity chest, bool isFull)
    {
        chestIcon.Sprite = chest.mainExcel is { } row
            ? StaticDataGetter.LoadUIChestSprite(row.closeImageName)
            : StaticDataGetter.LoadRewardIconBig("chest");
        chestIcon.Material = CardLooks.Tone(isGray: isFull);
        chestNameText.Content = Counts.Times(1);
        fullText.Active = isFull;
        // The event mark can still appear, because ShowMarks also switches it on for a chest that
        // a known buff caused.
        ShowMarks(isEvent: false, chest.fromBuffId);
    }

    public void OnPointerClick(PointerEvent e) => this.Explain(Localizer.GetLocalization("UIResourceBar", "ChestDesc"));
}
