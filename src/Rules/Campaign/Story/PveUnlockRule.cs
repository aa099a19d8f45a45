using System.Globalization;

namespace ZarnGame;

/// <summary>A condition of a story series or stage, such as "PassCertainStage-0-4": a function of <see cref="PveUnlockFunc"/> and its parameters.</summary>
public class PveUnlockRule
{
    public string functionName = "";

    /// <summary>Under the keys "param1", "param2" and so on.</summary>
    public Dictionary<string, string> parameters = [];

    public PveUnlockRule(string text) => ParseRule(text);

    public void ParseRule(string text)
    {
        var pieces = text.Split('-');
        functionName = pieces[0];
        parameters = pieces.Index().Skip(1).ToDictionary(static piece => $"param{piece.Index}", static piece => piece.Item);
    }

    /// <param name="stage"><c>null</c> for a rule of a series.</param>
    /// <returns>False also if the function is unknown.</returns>
    public bool Pass(PlayerData player, PvEStoryModeStageExcelEntity? stage) => PveUnlockFunc.GetMethod(functionName)?.Invoke(player, this, stage) == true;

    /// <param name="position">From 1.</param>
    /// <returns>0 if the parameter is missing or no number.</returns>
    public int Number(int position) =>
        int.TryParse(parameters.GetValueOrDefault($"param{position}"), CultureInfo.InvariantCulture, out int number) ? number : 0;
}
