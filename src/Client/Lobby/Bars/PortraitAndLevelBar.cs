/*
 * Fills the corner bar from the player's data and moves it to suit the screen it appears on.
 * Showing it treats it as borrowed; setting isOnMain afterwards puts it in the lobby's place and
 * keeps it from fading. Init needs a loaded player and leaves the level to UpdateLevel.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>The player's portrait, name, level and buffs in the lobby's upper left corner.</summary>
public class PortraitAndLevelBar : BorrowedBar
{
    /// <summary>Other screens have their title in that corner.</summary>
    private static readonly Vector2 BesideTitle = new(404, 0);

    private static readonly Vector2 BesideUnionName = new(578, 0);

    [Part] public Image portraitImage = null!;
    [Part] public Text playerName = null!;
    [Part] public PlayerDataBar_LvAndExpProgress playerExp = null!;
    [Part] public SceneObject redHint = null!;
    [Part] public PlayerBuffIconGridParent playerBuffIconGridParent = null!;

    /// <summary>The lobby shows the bar; otherwise it is only borrowed.</summary>
    [field: NotCopied]
    public bool isOnMain
    {
        get;
        set
        {
            // The place is worked out on assignment alone, so a union panel that opens or closes
            // later doesn't move the bar.
            field = value;
            canvas.Object.Rect.AnchoredPosition = value ? Vector2.Zero : UnionPanel.Shown is null ? BesideTitle : BesideUnionName;
        }
    }

    [NotCopied] public bool isInited;

    protected override bool StaysShown => isOnMain;

    public override void OnShow()
    {
        // Assigned even if already false, because the setter then picks the place for the present
        // screen.
        isOnMain = false;
        base.OnShow();
    }

    public void Init()
    {
        playerName.Content = Player.playerDBEntity!.AccountName;
        portraitImage.ShowPortrait(Player.playerDBEntity.PortraitID);
        RefreshAllPlayerBuff();
        RefreshRedHint();
        isInited = true;
    }

    public void RefreshAllPlayerBuff() => playerBuffIconGridParent.RefreshAllBuff(EPlayerBuffIconType.InMain);

    /// <summary>
    /// The hint is lit as long as IsAchievementAllReceive is false.
    /// </summary>
    public void RefreshRedHint() => redHint.Active = !Player.IsAchievementAllReceive();

    public void UpdateLevel(PlayerDBEntity player) => playerExp.UpdateContent(player);

    public void Onclick_Portarit() => PlayerInfoPanel.OpenOwn();
}
