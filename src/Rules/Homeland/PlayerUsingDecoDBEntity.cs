/*
 * Records which decoration stands where, which way it faces and to whom it belongs. The corner is
 * the cell with the lowest x and y, from which the footprint extends. Table data is looked up
 * through decoID on demand, so changing the id also changes size and layer.
 */
using System.Numerics;
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A decoration placed in a homeland.</summary>
[ProtoContract]
public class PlayerUsingDecoDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(11)] public int DecoDeckKey { get; set; }
    /// <summary>
    /// The number by which an edit names its target. HomelandLayouts.Renumber sets it to the
    /// position in playerNowUsingDecos, so it can change between edits.
    /// </summary>
    [ProtoMember(15)] public int playerUsingDecoKey { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(25)] public string decoID { get; set; } = "";
    [ProtoMember(30)] public int cornerPointZarnCordX { get; set; }
    [ProtoMember(40)] public int cornerPointZarnCordY { get; set; }
    [ProtoMember(50)] public EDecoFaceDir faceDir { get; set; }
    [ProtoMember(60)] public int layerIndex { get; set; }

    /// <summary><c>null</c> if the decoration has no table row.</summary>
    public HomeLandFacilityExcelEntity? excel => HomeLandFacilityExcelManager.Instance.GetDataByID(decoID);

    public (int X, int Y) Corner => (cornerPointZarnCordX, cornerPointZarnCordY);

    /// <summary>Compares all but the keys.</summary>
    public static bool IsDataEqual(PlayerUsingDecoDBEntity a, PlayerUsingDecoDBEntity b) =>
        (a.decoID, a.Corner, a.faceDir, a.layerIndex) == (b.decoID, b.Corner, b.faceDir, b.layerIndex);

    /// <summary>
    /// Without a table row the size is unknown, so the corner itself serves as the middle.
    /// </summary>
    public Vector2 GetMiddlePos() => excel?.GetMiddlePos(cornerPointZarnCordX, cornerPointZarnCordY, faceDir) ?? new(Corner.X, Corner.Y);

    /// <summary>
    /// A shallow copy is enough, since the members are values and immutable strings.
    /// </summary>
    public PlayerUsingDecoDBEntity Clone() => (PlayerUsingDecoDBEntity)MemberwiseClone();

    /// <summary>Takes all but the keys.</summary>
    public void CloneFromOtherData(PlayerUsingDecoDBEntity other)
    {
        // PlayerKey is copied as well. Key, DecoDeckKey and playerUsingDecoKey stay, so a changed
        // record is still found under its number.
        PlayerKey = other.PlayerKey;
        decoID = other.decoID;
        cornerPointZarnCordX = other.cornerPointZarnCordX;
        cornerPointZarnCordY = other.cornerPointZarnCordY;
        faceDir = other.faceDir;
        layerIndex = other.layerIndex;
    }
}

/// <summary>
/// Front and back keep width and height as they are; left and right swap them in GetBuildingScale.
/// </summary>
public enum EDecoFaceDir
{
    FaceFront = 0,
    FaceBack = 1,
    FaceLeft = 2,
    FaceRight = 3,
}
