/*
 * Takes named events with text parameters, and the user id they belong to.
 */
namespace ZarnGame.Client;

/// <summary>Called from any thread.</summary>
public interface IAnalyticsKit
{
    void LogEvent(string name, IReadOnlyList<(string Name, string Value)> parameters);

    void SetUserId(string id);
}
