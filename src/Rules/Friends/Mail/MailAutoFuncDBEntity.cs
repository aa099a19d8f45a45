namespace Morvia.Game.EntityData;

/// <summary>Describes a mail that is copied to every player who meets its rules. It never travels, and the game's server keeps none.</summary>
public class MailAutoFuncDBEntity
{
    public string Key { get; set; } = "";
    public MailDBEntity? cloneMail { get; set; }
    public int cloneMailKey { get; set; }
    public List<MailAutoRuleDBEntity> allRules { get; set; } = [];
}
