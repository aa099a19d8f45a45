namespace ZarnGame.Content;

/// <summary>Declares what the rows of a feature's tables name: other rows, classes, maps and sprites. Found by type.</summary>
internal interface IContentReferences
{
    void Check(ReferenceChecker check);
}
