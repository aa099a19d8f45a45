using Engine;

namespace ZarnGame.Battle;

/// <summary>A small framed picture of a player, card, skill, slot, NPC or wonder.</summary>
[NeedsRect]
public class HistoryIcon : Component
{
    [Part] public Image background = null!;
    [Part] public Image icon = null!;

    /// <param name="picture"><c>null</c> hides the icon.</param>
    public void Show(Sprite? picture, Sprite? frame = null)
    {
        Object.Active = picture != null;
        icon.Sprite = picture;
        background.Sprite = frame;
        background.Enabled = frame != null;
    }

    public void ShowPlayer(PlayerBase? player) => Show(
        player is null ? null : PlayerPortraits.Of(player),
        FrameOf(HistoryText.IsLocal(player)));

    /// <summary>Tells whose it is.</summary>
    public static Sprite? FrameOf(bool isOwn) => StaticDataGetter.LoadBattleUISprite(isOwn ? "BattlePlayerFrame" : "BattleRivalFrame");
}
