using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>Names the player whose turn begins, in the colour of their side. It hides by itself.</summary>
public class ReplayTurnStartEffect : UIBarBase
{
    [Part] public Image turnStartImage = null!;
    [Part] public Text turnText = null!;
    [Part] public Sprite leftSprite = null!;
    [Part] public Sprite rightSprite = null!;
    /// <summary>By seat, for battles in which each player has their own colour.</summary>
    [Part] public List<Sprite> seatSprites = [];

    public void SetPlayer(ClientBattleControllerBase battle, int index)
    {
        var (player, isLeft) = (battle.runtimeModel.players[index], battle.LooksOwn(index));
        var hasSeatColors = battle.IS_MultiPlayerColorMode;
        turnStartImage.Sprite = hasSeatColors ? seatSprites[index % seatSprites.Count] : isLeft ? leftSprite : rightSprite;
        turnText.Content = string.Format(Localizer.GetLocalization("UITurnStartPanel", "NamedTurn"), Text.Escape(player.info.playerAccountName));
        turnText.Color = hasSeatColors ? battle.Get_PlayerColor(player, isLeft).Lighter(0.55f) : SKColors.White;
    }

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        Screens.HideBar<ReplayTurnStartEffect>();
    }
}
