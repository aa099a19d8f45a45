using Engine;

namespace ZarnGame.Client;

/// <summary>The tab that founds a union. What the player has entered stays while they look at other tabs.</summary>
public class CreateUnionSubPanel : UnionSubPanel
{
    [Part] public InputField unionName = null!;
    [Part] public UnionSettingsForm form = null!;
    [Part] public Text feeText = null!;
    [Part] public Image feeIcon = null!;

    [NotCopied] private UnionDBEntity? entered;

    public override void Show()
    {
        if (isShow) return;
        base.Show();
        var settings = GameDefinitions.Instance;
        unionName.Limit = settings.MAX_NAME_LENGTH;
        feeText.Content = $"{settings.CREATE_UNION_FEE_QUANTITY}";
        if (RewardWidgets.IconOf(settings.CREATE_UNION_FEE_TYPE) is { } icon) feeIcon.Sprite = icon;
        // Filled at every opening, since the language may have changed.
        form.SetData(entered ?? new UnionDBEntity());
    }

    public override void Hide()
    {
        if (isShow) entered = GetDBEntity();
        base.Hide();
    }

    public UnionDBEntity GetDBEntity() => form.GetDBEntity(unionName.Value);

    public void OnClick_CreateUnion() => ConnectionController.Instance.SendCreateUnionRequest(GetDBEntity());
}
