namespace ZarnGame;

/// <summary>Buttons: plain, grey, held down, and one that leads to a feature which opens.</summary>
public sealed class WidgetsButtonsScene : WidgetsScene
{
    protected override void BuildWidgets()
    {
        var sample = Show<WidgetsButtons>();
        var locks = new SampleLocks();
        ButtonAnimationComponent_WithLevel.Locks = locks;
        sample.feature.RefreshLevel(out _);
        Step("grey", () => sample.plain.SetInteractableAndGrey(false));
        Step("colours again", () => sample.plain.SetInteractableAndGrey(true));
        Step("open the feature", () =>
        {
            locks.IsOpen = true;
            sample.feature.RefreshLevel(out _);
        });
    }

    private sealed class SampleLocks : IFeatureLocks
    {
        private readonly HashSet<string> flags = [];

        public bool IsOpen { get; set; }

        public IDictionary<string, string> TemporaryFlags { get; } = new Dictionary<string, string>();

        public bool IsQualified(SystemConstraintExcelEntity feature, out string reason, out string requirement)
        {
            (reason, requirement) = IsOpen ? ("", "") : (string.Format(Localizer.GetLocalization(feature.textCategory, nameof(feature.levelConstraintMin)), feature.levelConstraintMin), nameof(feature.levelConstraintMin));
            return IsOpen;
        }

        public bool HasPlayerFlag(string name) => flags.Contains(name);

        public void SetPlayerFlag(string name, string value) => flags.Add(name);
    }
}
