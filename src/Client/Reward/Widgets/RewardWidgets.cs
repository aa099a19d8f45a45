using Engine;

namespace ZarnGame.Client;

/// <summary>Creates the <see cref="Reward_UI_Base"/> that fits a reward.</summary>
public static class RewardWidgets
{
    /// <returns>The filled widget; <c>null</c> for a reward that has none.</returns>
    public static Reward_UI_Base? Create(RewardContentExcelEntity row, Transform parent) => Create(TemplateNameOf(row), row.GetSingleFinalRewardData(), parent);

    /// <inheritdoc cref="Create(RewardContentExcelEntity, Transform)"/>
    public static Reward_UI_Base? Create(SingleFinalRewardData reward, Transform parent) => Create(TemplateNameOf(reward), reward, parent);

    /// <summary>Empty for a reward that has no widget.</summary>
    public static string TemplateNameOf(RewardContentExcelEntity row) => row.rewardType switch
    {
        RewardType.card => "UnknownCard",
        RewardType.chest => "Chest",
        RewardType.specificCard => CardTemplateOf(row.specificCardId),
        _ => row.rewardType.ToFinalRewardType() is null ? "" : TemplateNameOf(row.GetSingleFinalRewardData()),
    };

    /// <summary>The big icon of a currency; <c>null</c> for other rewards.</summary>
    public static Sprite? IconOf(FinalRewardType type) => type switch
    {
        FinalRewardType.Money => "money",
        FinalRewardType.Diamond => "diamond",
        FinalRewardType.Soul => "soul",
        FinalRewardType.MissionPoint => "missionPoint",
        FinalRewardType.GachaTicket => "gachaTicket",
        FinalRewardType.Experience => "experience",
        _ => null,
    } is { } name ? StaticDataGetter.LoadRewardIconBig(name) : null;

    /// <summary>A callback for pictures that load later. It does nothing if the image is gone by then.</summary>
    public static Action<Sprite?> Into(Image image) => picture =>
    {
        if (image != null && picture != null) image.Sprite = picture;
    };

    private static string TemplateNameOf(SingleFinalRewardData reward) => reward.rewardType switch
    {
        FinalRewardType.SpecificCard => CardTemplateOf(reward.intParam),
        FinalRewardType.CharacterSkin => "CharSkin",
        FinalRewardType.DecorationPieces => "DecorationPiece",
        FinalRewardType.Emoji or FinalRewardType.ProfilePhoto or FinalRewardType.DiceSkin or FinalRewardType.WonderSkin or FinalRewardType.PlayerItem
            or FinalRewardType.Decoration or FinalRewardType.Medal => $"{reward.rewardType}",
        _ => IconOf(reward.rewardType) is null ? "" : "Resource",
    };

    private static string CardTemplateOf(int cardId) => BaseCardExcelManager.Instance.GetDataByID(cardId)?.cardType switch
    {
        ECardType.Normal => "SpecificCard",
        ECardType.Character => "SpecificCharCard",
        _ => "",
    };

    private static Reward_UI_Base? Create(string templateName, SingleFinalRewardData reward, Transform parent)
    {
        if (templateName == "") return null;
        var widget = SceneObject.Instantiate(StaticDataGetter.LoadRewardUIBaseInMailInfo(templateName), parent).GetComponent<Reward_UI_Base>()!;
        widget.Init(reward);
        return widget;
    }
}
