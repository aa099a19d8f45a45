namespace ZarnGame.Client;

/// <summary>The content of one attribute row.</summary>
/// <param name="name">The parameter's name without its info key; an id of the attribute name table.</param>
/// <param name="infoIndex">The info key; empty if the name had none.</param>
public sealed record CardAttributeText(string name, string attrValue, bool hasInfo = false, string infoIndex = "");
