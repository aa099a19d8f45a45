/*
 * Keeps the enabled profile photos and splits them by IsDefaultPhoto into two lists that don't
 * overlap. As Init has already filtered the rows, the lists don't check Enable again.
 */
namespace Morvia.Game.Entity;

public sealed class ProfilePhotoExcelManager : ExcelManager<ProfilePhotoExcelManager, ProfilePhotoExcelEntity, int>
{
    /// <summary>Disabled photos are dropped as the table loads.</summary>
    public override bool Init(bool forceInit = false)
    {
        // If the base returns false, nothing is filtered and the false is passed on.
        if (!base.Init(forceInit)) return false;
        KeepRows(photo => photo.Enable);
        return true;
    }

    public List<ProfilePhotoExcelEntity> GetDefautltPhotoList() => GetList().FindAll(photo => photo.IsDefaultPhoto);

    /// <summary>
    /// Being no default photo is enough; neither a price nor what the player owns is looked at.
    /// </summary>
    public List<ProfilePhotoExcelEntity> GetSaleingProtrait() => GetList().FindAll(photo => !photo.IsDefaultPhoto);
}
