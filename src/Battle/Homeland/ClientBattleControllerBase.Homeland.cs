/*
 * Sets up the homeland on which a battle takes place. InitCustomDecos decides whether there is
 * one; ShowHomeland then creates the decoration manager, fills it and picks the background.
 * SetDecoBackground sets the sky at once, while the island's picture arrives through a callback.
 */
namespace ZarnGame.Battle;

// A battle on a player's homeland.
public partial class ClientBattleControllerBase
{
    /// <summary><c>null</c> unless the battle shows a homeland.</summary>
    public BattleDecorationCreater? decoManager { get; private set; }

    /// <summary>Replaces the island and the sky by those of a background decoration.</summary>
    public void SetDecoBackground(HomeLandFacilityExcelEntity? background)
    {
        if (background == null) return;
        var middle = GameDefinitions.Instance;
        transBattlePlane.Object.Active = transBackground.sprite.Object.Active = true;
        transBattlePlane.Transform.LocalPosition = BattleDisplayUtilities.getPositionByHomeSlot(middle.HOMELAND_START_X, middle.HOMELAND_START_Y);
        transBattlePlane.Transform.EulerAngles = BattleDecoration_Base.FacingCamera;
        transBackground.sprite.Sprite = StaticDataGetter.GetBattleBG(background.MaterialName);
        AsyncDataGetter.Load_Homeland_Background_SpriteWithAsync(background.EntityImage, island =>
        {
            // The plane may be gone when the picture arrives.
            if (transBattlePlane != null) transBattlePlane.sprite.Sprite = island;
        });
    }

    protected virtual void InitCustomDecos()
    {
        // A missing row fails the pattern too, so it counts as not offered.
        var isOffered = SystemConstraintExcelManager.Instance.GetDataByID("homeland") is { disableMethod: not ESystemConstraint_DisableMethod.Inactive };
        if (isOffered && battleSetting.gameMode.GetExcel() is { useHomeland: true } && battleSetting.playerHomeLand is { } homeland) ShowHomeland(homeland);
    }

    protected void ShowHomeland(PlayerHomeLand homeland)
    {
        decoManager = new();
        decoManager.InitDecoObjects(this, homeland, halfClear: true);
        var rows = HomeLandFacilityExcelManager.Instance;
        // The default replaces an unknown id. If that is missing as well, SetDecoBackground gets
        // null and leaves the scene unchanged.
        SetDecoBackground(rows.GetDataByID(homeland.backgroundID) ?? rows.GetDataByID(GameDefinitions.Instance.HOMELAND_DECK_DEFAULT_BG));
    }
}
