/*
 * Shows the package whose shop id was last given to SetData, which has to be called before the
 * popup opens because the id is read on showing.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Advertises any package, without an entrance.</summary>
public class BasePromotePopup : PackagePromotePopup
{
    [NotCopied] private string shopId = "";

    public BasePromotePopup() => SetOpenWithAnim(false);

    protected override string packageName => shopId;

    public void SetData(string shopID) => shopId = shopID;
}
