/*
 * Dresses the large block once for its player and side. The root panel calls SetData right after
 * making the block; that fills in name, level, portrait and order, picks LookOwn or LookRival, and
 * registers the block with DisplayerHandler. Values that change later are left to RefreshAll,
 * which relies on the player stored here.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

// What never changes during a battle.
public partial class BattlePlayerInfoPanel
{
    [Part] public Transform anchorBuff_Left = null!;
    [Part] public Transform anchorBuff_Right = null!;
    [Part] public Transform anchorAAndD_Left = null!;
    [Part] public Transform anchorAAndD_Right = null!;

    /// <summary>Holds attack and defence, which are counted but not shown.</summary>
    [Part] public SceneObject AAndDParent = null!;
    [NotCopied] private bool isInited;

    public override void SetData(PlayerBase ownerPlayer, BattlePlayerInfoRootPanel root, bool isLocalPlayer, int totalPlayerCount, float panelSize)
    {
        this.root = root;
        this.ownerPlayer = ownerPlayer;
        // A second call swaps only the root and the player. Name, portrait and side stay those of
        // the first, so another player needs a new block.
        if (isInited) return;
        isInited = true;

        NameText.Content = Text.Escape(ownerPlayer.info.playerAccountName);
        // Growth is an offset from 100: 15 reads 115%.
        cardGrowthRatioText.SetNumberForce(ownerPlayer.info.CardAndCharGrowthRatio + 100, numFormat: "{0}%", toInt: false);
        levelText.Init($"{ownerPlayer.characterCard.cardLevel}");
        // The buff icons are filled below while hidden; the first RefreshAll brings them into
        // view.
        AAndDParent.Active = buffParent.Object.Active = false;
        mPlayerImage.Sprite = PlayerPortraits.Of(ownerPlayer);
        // With more than two players the number counts from 1, so index 2 reads 3. With two, a
        // localized word stands for the order.
        ActionOrderText.Content = totalPlayerCount > 2
            ? $"{ownerPlayer.playerIndex + 1}"
            : Localizer.GetLocalization("UIBattlePlayerInfo", ownerPlayer.playerIndex == 0 ? "FirstOrder" : "SencondOrder");

        if (isLocalPlayer) LookOwn();
        else LookRival();
        if (IndangerFrame != null) IndangerFrame.Active = false;
        dialogPopup.Init();
        DisplayerHandler.Instance.InitialInfoPanel(ownerPlayer.playerIndex, this);
        RefreshAllBuff();
    }

    private void LookOwn()
    {
        ActionOrderText.Color = BattleDisplayUtilities.BATTLE_INFO_ALLY_ACTION_ORDER_COLOR;
        backgroundImage.Sprite = StaticDataGetter.LoadBattleUISprite("PlayerInfoPanelNew");
        playerFrameImage.Sprite = StaticDataGetter.LoadBattleUISprite("BattlePlayerFrame");
        // A local position is copied, so block part and anchor need the same parent space; the
        // buffs take a world position instead.
        AAndDParent.Transform.LocalPosition = anchorAAndD_Left.LocalPosition;
        buffParent.Position = anchorBuff_Left.Position;
    }

    private void LookRival()
    {
        ActionOrderText.Color = BattleDisplayUtilities.BATTLE_INFO_RIVAL_ACTION_ORDER_COLOR;
        backgroundImage.Sprite = StaticDataGetter.LoadBattleUISprite("RivalInfoPanelNew");
        playerFrameImage.Sprite = StaticDataGetter.LoadBattleUISprite("BattleRivalFrame");
        AAndDParent.Transform.LocalPosition = anchorAAndD_Right.LocalPosition;
        buffParent.Position = anchorBuff_Right.Position;
        if (buffParent.GetComponent<GridGroup>() is { } grid)
        {
            grid.StartCorner = GridCorner.UpperRight;
            grid.Alignment = Alignment.UpperRight;
        }
        // Whatever is added below this line is skipped for a block without a concede mark.
        if (objConcede == null) return;
        var mark = objConcede.Transform;
        mark.LocalEulerAngles = new(0, 180, 0);
        // Mirrors the mark to the other side: x = 40 becomes -40. Doing it twice would undo it,
        // which isInited prevents.
        mark.LocalPosition *= new Vector3(-1, 1, 1);
        objConcede.Active = false;
    }
}
