/// <summary>
/// Checks which unwanted words a glossary, built from the lines of Markdown tables, finds in a
/// text. The cases share one small glossary, and each expects either no fault or exactly one, which
/// quotes the word as the table spells it.
/// </summary>
public sealed class GlossaryTests
{
    /// <summary>
    /// Silver stands only in the second table, which has no column of unwanted words, so a text
    /// with silver must pass.
    /// </summary>
    private static readonly Glossary Glossary = new(
    [
        "| English | Chinese | In the code | Never |",
        "|---|---|---|---|",
        "| coins | 金幣 | `Money` | gold (but Gold Rush, in Gold), 黃金 |",
        "| quest | 任務 | `Mission` | mission |",
        "| souls | 靈魂 | `Soul` | |",
        "",
        "| In a name | Means |",
        "| `Oskra` | gold, silver |",
    ]);

    [Theory]
    [InlineData("Extra Gold for you", "gold")]
    [InlineData("Gold Rush brings gold", "gold")]
    [InlineData("Gold Rush is on, says Harrowdel in Gold", null)]
    [InlineData("A golden chest with silver", null)]
    [InlineData("Your missions", "mission")]
    [InlineData("Submission, <color=mission>quest</color>", null)]
    [InlineData("一袋黃金", "黃金")]
    public void WrongWordsAreFoundWhole(string text, string? wrong)
    {
        string[] faults = [.. Glossary.FaultsIn(text)];
        if (wrong == null) Assert.Empty(faults);
        else Assert.StartsWith($"\"{wrong}\" is called", Assert.Single(faults));
    }
}
