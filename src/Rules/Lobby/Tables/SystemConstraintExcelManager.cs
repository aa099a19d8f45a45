/*
 * Finds feature rows by id and names some of those ids as constants.
 */
namespace Morvia.Game.Entity;

public sealed class SystemConstraintExcelManager : ExcelManager<SystemConstraintExcelManager, SystemConstraintExcelEntity, string>
{
    public const string shopConstraintID = "shop";
    public const string backpackID = "backpack";
    public const string paymentRelatedConstraintID = "paymentRelated";
    public const string MedalSystemConstraintID = "medal";
    public const string inviteConstraintID = "inviteCodeNew";

    /// <summary>
    /// An id without a row counts as unavailable. The player's own requirements are not considered.
    /// </summary>
    public bool IsSystemAvalible(string id) => GetDataByID(id)?.systemAvalible ?? false;
}
