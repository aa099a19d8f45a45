using Engine;

namespace ZarnGame.Battle;

/// <summary>A player's small block in battles of more than two. It grows during that player's turn.</summary>
public class BattlePlayerInfoPanel_multi : BattlePlayerInfoPanel_Base
{
    [Part] public Image imgBgAttr = null!;
    [Part] public Image imgBgSeq = null!;
    [Part] public Text txtSeq = null!;
    [Part] public Text txtName = null!;
    [Part] public SceneObject imgCrown = null!;
    [Part] public Image imgCharFrame = null!;
    [Part] public Image imgChar = null!;
    [Part] public SceneObject objYou = null!;
    [Part] public Text txtYou = null!;
    [Part] public SceneObject allyTag = null!;

    /// <summary>Dims the block while somebody else acts.</summary>
    [Part] public SceneObject imgInactive = null!;
    [Part] public SceneObject imgBankrupt = null!;
    public float activeScale = 1.15f;

    /// <summary>Seconds to grow.</summary>
    public float activeTime = 0.3f;
    public float inactiveTime = 0.1f;

    public override Image playerImage => imgChar;

    public override void SetData(PlayerBase ownerPlayer, BattlePlayerInfoRootPanel root, bool isLocalPlayer, int totalPlayerCount, float panelSize)
    {
        this.root = root;
        this.ownerPlayer = ownerPlayer;
        var index = ownerPlayer.playerIndex;
        txtName.Content = Text.Escape(ownerPlayer.info.playerAccountName);
        imgChar.Sprite = PlayerPortraits.Of(ownerPlayer);
        txtSeq.Content = $"{index + 1}";
        imgCrown.Active = imgBankrupt.Active = false;
        objYou.Active = isLocalPlayer;
        imgInactive.Active = true;
        imgCharFrame.Sprite = StaticDataGetter.LoadBattleUISprite($"BattlePlayerFrame_{index}");
        imgBgAttr.Sprite = StaticDataGetter.LoadBattleUISprite($"PlayerInfoPanel_{index}");
        DisplayerHandler.Instance.InitialInfoPanel(index, this);
        imgBgSeq.Sprite = StaticDataGetter.LoadBattleUISprite($"PlayerOrderTag_{index}");
    }

    /// <summary>Paints the life bar in the colour of the side; all other colours are the player's own.</summary>
    /// <param name="isOwnSide"><c>null</c> if there are no sides to tell apart: the bar is in the player's colour, too.</param>
    public void ShowSide(bool? isOwnSide)
    {
        var seats = BattleDisplayUtilities.BATTLE_INFO_COLORSTR_LIST;
        var tint = isOwnSide switch { true => "#56ADFF", false => "#FF6E7E", null => seats[ownerPlayer.playerIndex % seats.Count] };
        lifeBar.Fill!.Object.GetComponent<PieceImage>()!.Piece = $"bar tint={tint}";
    }

    public override void RefreshAll(int currentPlayerIndex)
    {
        var isActing = ownerPlayer.playerIndex == currentPlayerIndex;
        Transform.TweenScale(isActing ? activeScale : 1, isActing ? activeTime : inactiveTime).SetEase(Ease.Linear);
        imgInactive.Active = !isActing;
        RefreshCounters();
        RefreshAllBuff();
        imgBankrupt.Active = ownerPlayer.status is EPlayerStatus.Death || ownerPlayer.currentLife == 0;
    }

    public override void SetCrown(bool isShow) => imgCrown.Active = isShow;

    /// <summary>With four players somebody always thinks, so only an absent player gets the bubble.</summary>
    public override void ShowThinking()
    {
        if (isAway) dialogPopup.ShowThinking(isAway);
    }

    public override void CloseThinking() => dialogPopup.CloseThinking();
}
