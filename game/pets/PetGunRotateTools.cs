namespace Vornic;

/// <summary>Sits on a gun that can turn on a pet's back. Turns it gradually towards a target, or back to its rest position.</summary>
public sealed class PetGunRotateTools : Component
{
    public enum FaceMode
    {
        None,
        FaceToMonster,
        FaceToOri,
    }

    const float AimRate = 8,
        RestRate = 5;

    FaceMode m_RelativeSpace;
    Vector3 m_DstUpVec;

    public void SetFaceToMonster(Vector3 direction) => (m_RelativeSpace, m_DstUpVec) = (FaceMode.FaceToMonster, direction with { Z = 0 });

    public void SetFaceToOri() => m_RelativeSpace = FaceMode.FaceToOri;

    protected override void OnUpdate()
    {
        if (m_RelativeSpace == FaceMode.FaceToMonster)
            Aim(Node, m_DstUpVec);
        else
            Rest(Node);
    }

    /// <summary>Turns the gun towards a direction, by the amount for this frame.</summary>
    public static void Aim(Node gun, Vector3 direction) => gun.Angles = Eased(gun.Angles.Z, EZMath.SignedAngleBetween(direction, Vector3.UnitY), AimRate);

    /// <summary>Turns the gun back, by the amount for this frame.</summary>
    public static void Rest(Node gun) => gun.LocalAngles = Eased(gun.LocalAngles.Z, 0, RestRate);

    /// <summary>Returns the angles after this frame, turning the shorter way.</summary>
    public static Vector3 Eased(float from, float to, float rate) => new(0, 0, from + MathF.IEEERemainder(to - from, 360) * BaseScene.GetDtTime() * rate);
}
