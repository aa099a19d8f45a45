namespace ZarnGame.Client;

/// <summary>Records installs and milestones for marketing. An implementation brings its own developer key.</summary>
public interface IAttributionKit
{
    /// <param name="receiver">Gets the kit's conversion and attribution callbacks.</param>
    void Start(InstallTrackerManager receiver);

    void SetCustomerUserId(string id);

    void SendEvent(string name, IReadOnlyDictionary<string, string> values);

    void DebugLog(string label, string text);
}
