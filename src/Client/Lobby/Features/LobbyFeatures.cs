using Engine;

namespace ZarnGame.Client;

/// <summary>The <see cref="LobbyFeature"/>s of the current world.</summary>
public static class LobbyFeatures
{
    private static readonly WorldLocal<List<LobbyFeature>?> OfWorld = new();

    public static IReadOnlyList<LobbyFeature> All =>
        OfWorld.Value ??= [.. typeof(LobbyFeature).Assembly.Instances<LobbyFeature>().OrderBy(static feature => feature.Order)];

    public static T Get<T>() where T : LobbyFeature => All.OfType<T>().First();

    /// <summary>The feature behind a button; <c>null</c> if the game has none.</summary>
    public static LobbyFeature? Find(string buttonId) => All.FirstOrDefault(feature => feature.ButtonId == buttonId);

    /// <summary>Gives a button its feature's action and hint. Without a feature it stays locked.</summary>
    public static void Bind(ButtonAnimationComponent_WithLevel button)
    {
        var feature = Find(button.SystemConstraintId);
        button.LeadsNowhere = feature is null;
        button.SetOnClickDelegate(feature is null ? null : feature.OnClick);
        button.SetUpdateDelegate(feature is null ? null : () => feature.UpdateButton(button));
        button.SetAlreadyGrayButtonGray();
    }

    /// <summary>Does what a click on the feature's button does, without its requirements.</summary>
    public static void Open(string buttonId)
    {
        if (Find(buttonId) is { } feature) feature.OnClick();
        else Screens.ShowNotFinishPanel();
    }
}
