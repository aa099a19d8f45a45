/*
 * Carries out one change to a player's layouts: a purchase, a new name or a new background. check
 * selects the case by editMode and answers with a result code, and Apply switches on the same
 * mode, relying on check for the layout's existence. A purchase goes through two virtual methods,
 * so a subclass can replace the payment or the whole creation.
 */
using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

/// <summary>Buys a layout, renames one, or gives one another background.</summary>
public class EditPlayerDecoDeckGOP(Homeland_EditDeck? editData) : GameOPBase
{
    public const int LongestName = 100;

    private static int Price => GameDefinitions.Instance.HOMELAND_NEWDECK_NEED_DIAMOND;

    /// <summary>
    /// The order of the arms matters. Null comes first because later arms read editData, and Buy
    /// precedes the layout lookup because it ignores deckIndex. An undefined mode succeeds, as
    /// Apply then matches no case and changes nothing. That leaves ChangeBackground for the last
    /// arm.
    /// </summary>
    public override GameOPResultCode check(PlayerData playerData) => editData switch
    {
        null => ChangeNowUseDeco_NoActionToDo,
        { editMode: EHomelandEditDeckMode.Buy } =>
            (playerData.playerDBEntity?.AccountDiamond ?? 0) < Price ? Homeland_HasNoEnoughDiamond
            : playerData.playerDecoDeck?.Count >= GameDefinitions.Instance.HOMELAND_MAX_OWNCOUNT ? Homeland_HasAlreadyMaxDeck
            : Success,
        _ when !Enum.IsDefined(editData.editMode) => Success,
        _ when playerData.playerDecoDeck?.ContainsKey(editData.deckIndex) != true => Homeland_CantFindTargetDeck,
        { editMode: EHomelandEditDeckMode.ChangeName } => editData.strParam.Length > LongestName ? NameNotValidError : Success,
        _ => HomeLandFacilityExcelManager.Instance.GetDataByID(editData.strParam)?.Layer != EHomelandDecoLayer.Background ? ChangeNowUseDeco_NoDecoData
            : playerData.GetDecoAllCount(editData.strParam) < 1 ? ChangeNowUseDeco_PlayerDontHaveDeco
            : Success,
    };

    protected override void Apply(PlayerData playerData)
    {
        switch (editData!.editMode)
        {
            case EHomelandEditDeckMode.Buy:
                CreateNewDecoDeck(playerData);
                break;
            case EHomelandEditDeckMode.ChangeName:
                playerData.playerDecoDeck![editData.deckIndex].DecoDeckName = editData.strParam;
                break;
            case EHomelandEditDeckMode.ChangeBackground:
                playerData.playerDecoDeck![editData.deckIndex].DeckBackgroundID = editData.strParam;
                break;
        }
    }

    protected virtual void CreateNewDecoDeck(PlayerData playerData)
    {
        DiamondReduce(playerData);
        // The count becomes the new index: with layouts 0 to 2 it is 3. This presumes indexes
        // without gaps.
        HomelandLayouts.AddEmpty(playerData, playerData.playerDecoDeck?.Count ?? 0);
    }

    /// <summary>
    /// A negative quantity takes diamonds away: a price of 300 is passed as -300.
    /// </summary>
    protected virtual void DiamondReduce(PlayerData playerData) =>
        new ApplyFinalRewardGOP([new SingleFinalRewardData { rewardType = FinalRewardType.Diamond, quantity = -Price }]).execute(playerData);
}
