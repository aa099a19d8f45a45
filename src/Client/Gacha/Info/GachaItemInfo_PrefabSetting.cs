using Engine;

namespace ZarnGame.Client;

/// <summary>The parts of a row in a gacha's list. What fills them depends on the kind of the item.</summary>
[NeedsRect]
public class GachaItemInfo_PrefabSetting : Component
{
    [Part] public Image bg = null!;
    [Part] public Image rarityImg = null!;
    [Part] public Text rarityText = null!;
    [Part] public Text itemName = null!;
    [Part] public Text numText = null!;
    [Part] public Text probText = null!;
    [Part] public Image decoImg = null!;
    [Part] public SceneObject pickUpPanel = null!;

    [NotCopied] private GachaItemInfo_Base? info;

    /// <summary>Makes the row one of this kind; <c>null</c> for a kind that has no row.</summary>
    public GachaItemInfo_Base? ComponentFor(FinalRewardType kind)
    {
        info = kind switch
        {
            FinalRewardType.SpecificCard => new GachaItemInfo_Card(this),
            FinalRewardType.Decoration => new GachaItemInfo_Deco(this),
            FinalRewardType.DecorationPieces => new GachaItemInfo_DecoPiece(this),
            _ => null,
        };
        if (info is null) Log.Error($"not yet implement type : {kind}");
        return info;
    }

    public void OnClick() => info?.OnClickSelfBtn();
}
