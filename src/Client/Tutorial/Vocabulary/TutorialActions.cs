/*
 * Hands each action to the handler that a vocabulary gave for its type, and parses the text
 * parameters that those handlers use.
 */
using System.Globalization;

namespace ZarnGame.Client;

/// <summary>Runs actions and parses their parameters. A parameter that doesn't parse gives <c>null</c>.</summary>
public static class TutorialActions
{
    /// <summary>
    /// A type without a handler is passed over silently.
    /// </summary>
    public static void ExecuteAction(this TutorialActionData action) => TutorialVocabulary.Actions.GetValueOrDefault(action.actionType)?.Invoke(action);

    public static bool? Boolean(string text) => bool.TryParse(text, out var value) ? value : null;

    public static int? Integer(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : null;

    /// <summary>
    /// The invariant culture reads "1.5" alike on every device; "1,5" gives null.
    /// </summary>
    public static float? Decimal(string text) => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : null;

    [TemplateValue]
    private static List<TutorialActionData> ReadActions(string text) => TutorialSyntax.ReadActions(text);
}
