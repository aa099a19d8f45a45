using System.Globalization;
using Engine;

namespace ZarnGame.Client;

/// <summary>The popup behind an attribute row's info button: it lists the wonders at the power that the row shows.</summary>
public class CardAttributeInfoPanel : UIPopupBase
{
    private static readonly IReadOnlyList<string> allowWonderSet =
        [nameof(EWonderType.TacticCenter), nameof(EWonderType.MissileBase), nameof(EWonderType.FinancialCenter)];

    [Part] public Text titleText = null!;
    public List<SingleWonderInfoPanel> entries = [];

    [NotCopied] private Action? OnClick_CloseButtonCallback;

    public enum ECardAttributeInfoType
    {
        None = 0,
        WonderPower = 1,
    }

    public ECardAttributeInfoType currentInfoType { get; private set; }

    /// <param name="index">The row's info key; an unknown one counts as the wonder power.</param>
    public void PreInit(string index, string value, Action? onClose)
    {
        OnClick_CloseButtonCallback = onClose;
        currentInfoType = Enum.TryParse<ECardAttributeInfoType>(index, out var type) ? type : ECardAttributeInfoType.WonderPower;
        titleText.Content = Localizer.GetTextOrName("AttrNameCategory", $"{currentInfoType}");
        SetWonderInfo(int.TryParse(value, CultureInfo.InvariantCulture, out var power) ? power : 0);
    }

    public void OnClickCloseButton() => OnClick_CloseButtonCallback?.Invoke();

    private void SetWonderInfo(int power)
    {
        entries.ForEach(entry => entry.Object.Active = false);
        foreach (var (entry, wonder) in entries.Zip(WonderExcelManager.Instance.GetList().Where(wonder => allowWonderSet.Contains(wonder.ID))))
            entry.SetInfo(wonder, power);
    }
}
